import { createContext, use, useCallback, useLayoutEffect, useRef, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

/** Tells whether something lies over this part of the app now, or still did at that time. */
export const CoverContext = createContext((_at?: number): boolean => false);

export interface CoverableProps {
  isCovered: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * What is out of sight at times: neither screen readers nor keys reach it then. A phone would leave out a view that
 * does nothing but hide: its contents would move each time.
 */
export function Coverable({ isCovered, style, children }: CoverableProps) {
  const isCoveredAbove = use(CoverContext);
  const coveredUntil = useRef(0);
  useLayoutEffect(() => {
    if (!isCovered) return;
    coveredUntil.current = Infinity;
    return () => {
      coveredUntil.current = Date.now();
    };
  }, [isCovered]);
  const readCover = useCallback(
    (at = Infinity) => coveredUntil.current >= at || isCoveredAbove(at),
    [isCoveredAbove],
  );
  return (
    <View collapsable={false} aria-hidden={isCovered} {...inert(isCovered)} style={style}>
      <CoverContext value={readCover}>{children}</CoverContext>
    </View>
  );
}

/** Browsers know this attribute, the types of phones don't. */
const inert = (isCovered: boolean): object => ({ inert: isCovered });
