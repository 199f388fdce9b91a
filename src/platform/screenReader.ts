import { AccessibilityInfo, type HostInstance } from 'react-native';

/** Says something, after what is being said. */
export const say = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

let isOn = false;
void AccessibilityInfo.isScreenReaderEnabled().then((isEnabled) => (isOn = isEnabled));
AccessibilityInfo.addEventListener('screenReaderChanged', (isEnabled) => (isOn = isEnabled));

export const isScreenReaderOn = () => isOn;

let pressed: HostInstance | null = null;

export function notePress(view: HostInstance | null) {
  pressed = view;
}

/** A phone doesn't tell where its screen reader is: most likely where something was pressed last. */
export const findFocus = () => pressed;

/** Until then a sheet is on its way in, and what lay below another still hidden. */
const ARRIVAL = 300;

/** Has the screen reader go on from here, in a moment; gives what keeps it from doing so. */
export function moveFocus(view: HostInstance | null) {
  if (!view) return undefined;
  const timer = setTimeout(() => {
    // What was pressed may have gone with its screen: an Android fails to look for it.
    if (view.isConnected !== false) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  }, ARRIVAL);
  return () => clearTimeout(timer);
}
