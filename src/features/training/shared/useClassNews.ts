import { useState } from 'react';

import { useOnChange } from '@/components/utils/useOnChange';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import type { StoreCourse } from '../attendance/todaysCourses';

/** Tells the screens of classes that one has changed; without it, that one may have. */
export function useTellClass() {
  const dispatch = useAppDispatch();
  return (itemResponse: Partial<StoreCourse> = {}) =>
    void dispatch(actions.trainingSetProps({ itemResponse }));
}

/** Reacts when the learner has checked in to a class, out of it or reviewed it, on whichever screen. */
export function useClassNews(react: (changed: Partial<StoreCourse>) => void) {
  const changed = useAppSelector(({ training }) => training.itemResponse);
  useOnChange(changed, (news) => react(news ?? {}));
}

/** A class that a screen was opened with, and as the news have it from then on. */
export function useLatestClass(opened: StoreCourse): StoreCourse {
  const [latest, setLatest] = useState(opened);
  useClassNews((changed) => {
    if (changed.db_id === latest.db_id) setLatest({ ...latest, ...changed });
  });
  return latest;
}
