import { useEffect, type RefObject } from 'react';
import { Keyboard, TextInput, type ScrollView } from 'react-native';

import { os } from './os';

const GAP = 12;

/** Scrolls the page on which the focused field stands, unless all of the field can be seen. */
function showField(page: ScrollView | null) {
  const view = page?.getNativeScrollRef();
  const field = TextInput.State.currentlyFocusedInput();
  if (!view || !field) return;
  // On another page this finds nothing.
  field.measureLayout(view, (_x, top, _width, height) =>
    view.measureInWindow((_viewX, viewTop, _viewWidth, viewHeight) =>
      field.measureInWindow((_fieldX, fieldTop) => {
        if (fieldTop + height > viewTop + viewHeight) page?.scrollTo({ y: top + height + GAP - viewHeight });
      }),
    ),
  );
}

/**
 * What a page with fields gives its scroll view. An iPhone's keyboard would hide the field that it is opened for;
 * Androids see to that themselves. A drag puts the keyboard away.
 */
export function useFieldsInSight(page: RefObject<ScrollView | null>) {
  useEffect(() => {
    if (os !== 'ios') return;
    const subscription = Keyboard.addListener('keyboardDidShow', () => showField(page.current));
    return () => subscription.remove();
  }, [page]);
  return { keyboardDismissMode: 'on-drag' } as const;
}
