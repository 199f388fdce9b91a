import { useLayoutEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';

import { findFocus, moveFocus } from '@/platform/screenReader';

import { Coverable, type CoverableProps } from './Coverable';

/** What sheets, dialogs and the loading overlay lie over. When they have gone, the focus is back where it was. */
export function Underlay(props: CoverableProps) {
  const { isCovered } = props;
  const focus = useRef<HostInstance>(null);
  useLayoutEffect(() => {
    if (!isCovered) return moveFocus(focus.current);
    focus.current = findFocus();
    return undefined;
  }, [isCovered]);
  return <Coverable {...props} />;
}
