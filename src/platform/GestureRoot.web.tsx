/** Gestures need no root in the browser, so the app starts without their library. */
export { View as GestureRoot } from 'react-native';
