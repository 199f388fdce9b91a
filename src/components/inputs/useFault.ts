import { use, useEffect, useEffectEvent } from 'react';

import { addFault } from '@/navigation/showFaults';
import { RouteContext } from '@/navigation/useRoute';

import { useIntoSight } from '../frame/useIntoSight';

/** Lets a form that can't be sent scroll to this field, as long as that says what is wrong with it. */
export function useFault(error: string | undefined) {
  const { view, show } = useIntoSight();
  const isOnTop = use(RouteContext)?.isOnTop ?? true;
  const isWrong = Boolean(error) && isOnTop;

  const scrollTo = useEffectEvent(() => void show());
  useEffect(() => {
    if (!isWrong) return;
    return addFault({
      findTop: (tell) => view.current?.measureInWindow((_left, top) => tell(top)),
      scrollTo: () => scrollTo(),
    });
  }, [isWrong, view]);
  return view;
}
