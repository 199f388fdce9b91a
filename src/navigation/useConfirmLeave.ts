import { useBackPress } from './useBackPress';
import { useOverlay } from './useOverlay';
import { useRoute } from './useRoute';

/**
 * Asks before a screen is left by the phone's way back. What it gives does the same for the screen's own button:
 * `<ScreenFrame onPress={useConfirmLeave('…')}>`. Unless there `isSomethingToLose`, nobody is asked.
 */
export function useConfirmLeave(message: string, isSomethingToLose = true) {
  const { goBack } = useRoute();
  const { ask } = useOverlay();
  const leave = isSomethingToLose
    ? () => ask({ title: 'Xác nhận', message, no: 'Hủy', onYes: goBack })
    : undefined;
  useBackPress(leave);
  return leave;
}
