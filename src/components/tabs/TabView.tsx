import { createContext, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import {
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { Coverable } from '../layers/Coverable';
import { PageDots } from './PageDots';
import { TabBar } from './TabBar';

export interface TabHandle {
  open: (page: number) => void;
}

interface Props {
  /** For a screen that opens a tab by itself. */
  ref?: Ref<TabHandle>;
  tabs: readonly { title: string; content: ReactNode }[];
  /** Dots below the pages, in place of the titles above them. */
  hasDots?: boolean;
  /** The page to begin with, counted from 0. */
  startsAt?: number;
  /** False where the pages themselves are swiped sideways: then only the titles change them. */
  isSwiped?: boolean;
  /** Told which page is open now. */
  onOpen?: (page: number) => void;
}

/** Opens the page on which something stands. */
export const OpenTab = createContext<(() => void) | null>(null);

/** Pages side by side. Each is drawn when it is first shown, and stays as it was left. */
export function TabView({ ref, tabs, hasDots = false, startsAt = 0, isSwiped = true, onOpen }: Props) {
  const [index, setIndex] = useState(startsAt);
  const [drawn, setDrawn] = useState<readonly number[]>([startsAt]);
  const [width, setWidth] = useState(useWindowDimensions().width);
  const pages = useRef<ScrollView>(null);

  function show(position: number) {
    const page = Math.round(position);
    setIndex(page);
    if (page !== index) onOpen?.(page);
    const shown = [Math.floor(position), Math.ceil(position)];
    if (shown.some((page) => !drawn.includes(page))) setDrawn([...drawn, ...shown]);
  }

  const scrollTo = (page: number) => pages.current?.scrollTo({ x: page * width, animated: false });

  function open(page: number) {
    show(page);
    scrollTo(page);
  }

  useImperativeHandle(ref, () => ({ open }));

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const position = nativeEvent.contentOffset.x / width;
    show(Math.min(Math.max(position, 0), tabs.length - 1));
  }

  const bar = { titles: tabs.map(({ title }) => title), value: index, onChange: open };
  return (
    <View style={styles.view}>
      {hasDots ? null : <TabBar {...bar} />}
      <ScrollView
        keyboardShouldPersistTaps="handled"
        ref={pages}
        horizontal
        pagingEnabled
        scrollEnabled={isSwiped}
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onContentSizeChange={() => scrollTo(index)}
      >
        {tabs.map(({ content }, page) => (
          <Coverable key={page} isCovered={page !== index} style={[styles.page, { width }]}>
            {drawn.includes(page) ? <OpenTab value={() => open(page)}>{content}</OpenTab> : null}
          </Coverable>
        ))}
      </ScrollView>
      {hasDots ? <PageDots {...bar} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1 },
  // The shadows of a page end where the next one begins.
  page: { height: '100%', overflow: 'hidden' },
});
