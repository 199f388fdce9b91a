import type { ButtonProps } from './Button';
import { Button } from './Button';

interface ButtonTextProps extends Pick<ButtonProps, 'text' | 'onPress' | 'textStyle'> {
  containerStyle?: ButtonProps['style'];
}

export const ButtonText = ({ containerStyle, ...button }: ButtonTextProps) => (
  <Button look="compact" style={containerStyle} {...button} />
);
