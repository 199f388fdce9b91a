import { createContext, use, useCallback, useLayoutEffect, useRef, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

/** Tells whether something lies over this part of the app now, or still did at that time. */
export const CoverContext = createContext((_at?: number): boolean => false);

interface GuardProps {
  isCovered?: boolean;
  children?: ReactNode;
}

/** Tells what lies in it since when a finger reaches it: a tap may come too soon to be meant for it. */
export function TapGuard({ isCovered = false, children }: GuardProps) {
  const isCoveredAbove = use(CoverContext);
  const coveredUntil = useRef(Infinity);
  useLayoutEffect(() => {
    coveredUntil.current = isCovered ? Infinity : performance.now();
  }, [isCovered]);
  const readCover = useCallback(
    (at = Infinity) => coveredUntil.current >= at || isCoveredAbove(at),
    [isCoveredAbove],
  );
  return <CoverContext value={readCover}>{children}</CoverContext>;
}

export interface CoverableProps extends GuardProps {
  isCovered: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * What is out of sight at times: neither screen readers nor keys reach it then. A phone would leave out a view that
 * does nothing but hide: its contents would move each time.
 */
export const Coverable = ({ isCovered, style, children }: CoverableProps) => (
  <View collapsable={false} aria-hidden={isCovered} {...inert(isCovered)} style={style}>
    <TapGuard isCovered={isCovered}>{children}</TapGuard>
  </View>
);

/** Browsers know this attribute, the types of phones don't. */
const inert = (isCovered: boolean): object => ({ inert: isCovered });
