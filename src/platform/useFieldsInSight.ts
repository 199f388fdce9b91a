import { useEffect, type RefObject } from 'react';
import {
  Keyboard,
  TextInput,
  type FlatList,
  type HostInstance,
  type ScrollView,
  type TextInputProps,
} from 'react-native';

import { os } from './os';

const GAP = 12;

type Page = ScrollView | Pick<FlatList, 'getNativeScrollRef' | 'scrollToOffset'>;

function scrollTo(page: Page, offset: number) {
  if ('scrollTo' in page) page.scrollTo({ y: offset });
  else page.scrollToOffset({ offset });
}

/** Scrolls the page on which the focused field stands, unless all of the field can be seen, or ever could. */
function showField(page: Page | null, mayExceed = false) {
  const view = page?.getNativeScrollRef() as HostInstance | null | undefined;
  const field = TextInput.State.currentlyFocusedInput();
  if (!page || !view || !field) return;
  // On another page this finds nothing.
  field.measureLayout(view, (_x, top, _width, height) =>
    view.measureInWindow((_viewX, viewTop, _viewWidth, viewHeight) =>
      field.measureInWindow((_fieldX, fieldTop) => {
        const isCut = fieldTop + height > viewTop + viewHeight;
        if (isCut && (mayExceed || height <= viewHeight)) scrollTo(page, top + height + GAP - viewHeight);
      }),
    ),
  );
}

const pages = new Set<RefObject<Page | null>>();

/** What a field gives its phone, so that the lines that are added to it are seen as well. */
export const growsInSight: Pick<TextInputProps, 'onContentSizeChange'> =
  os === 'ios' ? { onContentSizeChange: () => pages.forEach((page) => showField(page.current)) } : {};

/**
 * What a page or a list with fields gives its scroll view. An iPhone's keyboard would hide the field that it is opened for;
 * Androids see to that themselves. A drag puts the keyboard away.
 */
export function useFieldsInSight(page: RefObject<Page | null>) {
  useEffect(() => {
    if (os !== 'ios') return;
    pages.add(page);
    const subscription = Keyboard.addListener('keyboardDidShow', () => showField(page.current, true));
    return () => {
      pages.delete(page);
      subscription.remove();
    };
  }, [page]);
  return { keyboardDismissMode: 'on-drag' } as const;
}
