import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';

export const FaqCaption = ({ children }: { children: string }) => (
  <Text role="heading" face="demiBold" color={Colors.silver}>
    {children}
  </Text>
);
