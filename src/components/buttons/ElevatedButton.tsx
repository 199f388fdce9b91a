import type { ButtonProps } from './Button';
import { Button } from './Button';

interface ElevatedButtonProps extends Pick<ButtonProps, 'text' | 'onPress' | 'color' | 'style'> {
  styleText?: ButtonProps['textStyle'];
  /** False greys the button, and it can't be pressed. */
  visable?: boolean;
}

export const ElevatedButton = ({ visable = true, styleText, ...button }: ElevatedButtonProps) => (
  <Button look="pill" disabled={!visable} textStyle={styleText} {...button} />
);
