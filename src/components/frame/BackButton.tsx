import { Colors } from '@/config/theme/Colors';
import { useLeave } from '@/navigation/useConfirmLeave';

import type { IconButtonProps } from '../buttons/IconButton';
import { IconButton } from '../buttons/IconButton';

/** The way back from the current screen. Whoever would lose something by it is asked first. */
export function BackButton(props: Omit<IconButtonProps, 'onPress'>) {
  return <IconButton icon="arrow-left" size={24} color={Colors.white} {...props} onPress={useLeave()} />;
}
