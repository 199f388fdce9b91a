import type { HostInstance } from 'react-native';

/** A browser says by itself what has the role of an alert or a status. */
export const say = () => {};

/** Nor does it tell whether one is on. */
export const isScreenReaderOn = () => false;

/** It knows what has its focus, too. */
export const notePress = () => {};

export const findFocus = () => document.activeElement as unknown as HostInstance | null;

/** Does nothing where something that can be reached has the focus already, such as a field that took it by itself. */
export function moveFocus(view: HostInstance | null): undefined {
  const focused = document.activeElement;
  if (focused && focused !== document.body && !focused.closest('[inert]')) return;
  const element = view as unknown as HTMLElement | null;
  if (element && !element.hasAttribute('tabindex')) element.tabIndex = -1;
  element?.focus({ preventScroll: true });
}
