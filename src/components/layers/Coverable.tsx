import { createContext, use, useCallback, useLayoutEffect, useRef, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

/** Tells whether something lies over this part of the app now. */
export const CoverContext = createContext((): boolean => false);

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
  const isCoveredNow = useRef(isCovered);
  useLayoutEffect(() => {
    isCoveredNow.current = isCovered;
  }, [isCovered]);
  const readCover = useCallback(() => isCoveredNow.current || isCoveredAbove(), [isCoveredAbove]);
  return (
    <View collapsable={false} aria-hidden={isCovered} {...inert(isCovered)} style={style}>
      <CoverContext value={readCover}>{children}</CoverContext>
    </View>
  );
}

/** Browsers know this attribute, the types of phones don't. */
const inert = (isCovered: boolean): object => ({ inert: isCovered });
