import type { TextStyle, StyleProp } from 'react-native';

export interface AlertButton {
  text: string;
  onPress?: () => void;
  color?: string;
  style?: StyleProp<TextStyle>;
  /** 401 signs out, 403 returns to the main screen; either one replaces `onPress`. */
  status?: number;
  /** Changes nothing, so the phone's back button presses it too. A message's only button needs no such mark. */
  isBack?: boolean;
}

export interface AlertPayload {
  title?: string;
  message?: string | null;
  buttons?: AlertButton[];
  showCoppy?: boolean;
  onPressCoppy?: () => void;
  payload?: { latitude: number; longitude: number };
}

export interface ToastPayload {
  message: string;
  color: string;
}
