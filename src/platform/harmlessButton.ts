import type { AlertButton } from 'react-native';

/** The button of an alert that changes nothing: it says so, or does nothing, or is the only one. */
export const harmlessButton = (buttons: readonly AlertButton[]) =>
  buttons.find(({ style }) => style === 'cancel') ??
  buttons.find(({ onPress }) => !onPress) ??
  (buttons.length === 1 ? buttons[0] : undefined);
