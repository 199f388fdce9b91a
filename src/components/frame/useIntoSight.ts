import { use, useRef } from 'react';
import type { HostInstance, View } from 'react-native';

import { OpenTab } from '../tabs/TabView';
import { ScrolledPage } from './ScrollBody';

const GAP = 12;

/** The types of phones don't know what holds the contents of a page. */
interface Contents {
  getInnerViewRef: () => HostInstance | null;
}

interface Place {
  top: number;
  bottom: number;
}

const placeOf = (view: HostInstance | null | undefined) =>
  new Promise<Place>((resolve) =>
    view?.measureInWindow((_left, top, _width, height) => resolve({ top, bottom: top + height })),
  );

/** Opens the tab around a view, and scrolls its page until all of the view can be seen. */
export function useIntoSight() {
  const view = useRef<View>(null);
  const scrolled = use(ScrolledPage);
  const openTab = use(OpenTab);
  const show = async () => {
    openTab?.();
    const page = scrolled?.current;
    if (!page) return;
    const [window, contents, own] = await Promise.all([
      placeOf(page.getNativeScrollRef()),
      placeOf((page as unknown as Contents).getInnerViewRef()),
      placeOf(view.current),
    ]);
    if (own.top >= window.top && own.bottom <= window.bottom) return;
    const top = own.top - contents.top - GAP;
    const bottom = own.bottom - contents.top + GAP - (window.bottom - window.top);
    page.scrollTo({ y: Math.max(0, own.top < window.top ? top : Math.min(top, bottom)) });
  };
  return { view, show };
}
