import { Platform } from 'react-native';

export type PhoneOS = 'android' | 'ios';

/** The one answer to "which phone is this?". Nothing else in the app asks `Platform.OS`. */
export const os: PhoneOS = Platform.OS === 'ios' ? 'ios' : 'android';
