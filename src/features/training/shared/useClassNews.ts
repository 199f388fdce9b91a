import { useOnChange } from '@/components/utils/useOnChange';
import { useAppSelector } from '@/store/hooks';

/** Reacts when the learner has checked in to a class, out of it or reviewed it, on whichever screen. */
export function useClassNews(react: () => void) {
  const changed = useAppSelector(({ training }) => training.itemResponse);
  useOnChange(changed, react);
}
