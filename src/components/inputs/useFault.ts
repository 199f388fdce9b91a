import { use, useEffect, useRef } from 'react';
import type { HostInstance, View } from 'react-native';

import { addFault } from '@/navigation/showFaults';
import { RouteContext } from '@/navigation/useRoute';

import { ScrolledPage } from '../frame/ScrollBody';
import { CoverContext } from '../layers/Coverable';

const GAP = 12;

/** The types of phones don't know what holds the contents of a page. */
interface Contents {
  getInnerViewRef: () => HostInstance | null;
}

/** Lets a form that can't be sent scroll to this field, as long as that says what is wrong with it. */
export function useFault(error: string | undefined) {
  const field = useRef<View>(null);
  const page = use(ScrolledPage);
  const isCovered = use(CoverContext);
  const isOnTop = use(RouteContext)?.isOnTop ?? true;
  const isWrong = Boolean(error) && isOnTop;

  useEffect(() => {
    if (!isWrong) return;
    return addFault({
      findTop: (tell) => {
        if (!isCovered()) field.current?.measureInWindow((_left, top) => tell(top));
      },
      scrollTo: () => {
        const contents = (page?.current as Contents | null | undefined)?.getInnerViewRef();
        contents?.measureInWindow((_left, start) =>
          field.current?.measureInWindow((_fieldLeft, top) =>
            page?.current?.scrollTo({ y: Math.max(top - start - GAP, 0) }),
          ),
        );
      },
    });
  }, [isWrong, isCovered, page]);
  return field;
}
