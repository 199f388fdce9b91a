import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

/** Begins a part of a long form. */
export const FormHeading = ({ text }: { text: string }) => (
  <Text
    role="heading"
    face="demiBold"
    size={FontSizes.medium}
    color={Colors.dark}
    style={{ paddingTop: 6, paddingBottom: 10 }}
  >
    {text}
  </Text>
);
