import type { ButtonProps } from './Button';
import { Button } from './Button';

interface TextButtonProps extends Omit<ButtonProps, 'look' | 'disabled'> {
  /** False greys the button, and it can't be pressed. */
  visible?: boolean;
}

export const TextButton = ({ visible = true, ...button }: TextButtonProps) => (
  <Button disabled={!visible} {...button} />
);
