import { useConfirmLeave } from '@/navigation/useConfirmLeave';

/** Asks before a screen is left while it holds a count that was entered and not saved; also for the frame's `onPress`. */
export const useKeepCount = (isEntered: boolean) =>
  useConfirmLeave('Số bạn vừa đếm chưa được cập nhật. Bạn có chắc chắn muốn thoát?', isEntered);
