import { Text } from '../Text';
import { roundedValue } from '../utils/numbers';

interface DetailTextProps {
  label: string;
  value?: string | number | null;
  color?: string;
}

/** "Nội dung: …", with nothing where there is no value. */
export const DetailText = ({ label, value, color }: DetailTextProps) =>
  value == null || value === '' ? null : (
    <Text color={color}>
      <Text face="demiBold">{label}</Text> {roundedValue(value)}
    </Text>
  );
