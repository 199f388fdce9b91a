import { Text } from '../Text';

interface DetailTextProps {
  label: string;
  value?: string | number | null;
  color?: string;
}

/** "Nội dung: …", with nothing where there is no value. */
export const DetailText = ({ label, value, color }: DetailTextProps) =>
  value == null || value === '' ? null : (
    <Text color={color}>
      <Text face="demiBold">{label}</Text> {value}
    </Text>
  );
