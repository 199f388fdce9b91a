import { useRoute } from '@/navigation/useRoute';
import { Colors } from '@/config/theme/Colors';

import type { IconButtonProps } from '../buttons/IconButton';
import { IconButton } from '../buttons/IconButton';

/** The way back from the current screen. */
export function BackButton(props: Omit<IconButtonProps, 'onPress'>) {
  const { goBack } = useRoute();
  return <IconButton icon="arrow-left" size={24} color={Colors.white} {...props} onPress={goBack} />;
}
