import { useEffect, useRef, type RefObject } from 'react';
import type { HostInstance } from 'react-native';

import { moveFocus } from '@/platform/screenReader';

/** For what names a sheet or a dialog: screen readers go on from there when it opens. It has to be `accessible`. */
export function useOpeningFocus<View extends HostInstance>(): RefObject<View | null> {
  const view = useRef<View>(null);
  useEffect(() => moveFocus(view.current), []);
  return view;
}
