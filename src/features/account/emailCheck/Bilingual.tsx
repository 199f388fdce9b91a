import { Text, type TextProps } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';

interface Props extends TextProps {
  vi: string;
  en: string;
}

/** A text in Vietnamese, and below it the same in English. */
export const Bilingual = ({ vi, en, style, ...text }: Props) => (
  <Text style={[{ textAlign: 'center' }, style]} {...text}>
    {vi}
    {'\n'}
    <Text color={Colors.warm_grey}>{en}</Text>
  </Text>
);

/** The frame of these screens' dialogs. */
export const bilingualDialog = { title: 'Thông báo/ Notification', button: 'Đóng / Close' };
