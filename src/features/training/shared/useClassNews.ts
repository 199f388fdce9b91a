import { useOnChange } from '@/components/utils/useOnChange';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** Tells the lists of classes that one has changed; without it, that one may have. */
export function useTellClass() {
  const dispatch = useAppDispatch();
  return (itemResponse: object = {}) => void dispatch(actions.trainingSetProps({ itemResponse }));
}

/** Reacts when the learner has checked in to a class, out of it or reviewed it, on whichever screen. */
export function useClassNews(react: () => void) {
  const changed = useAppSelector(({ training }) => training.itemResponse);
  useOnChange(changed, react);
}
