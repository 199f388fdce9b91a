import { Vibration } from 'react-native';

/** One buzz of the phone's usual length. */
export const vibrate = () => Vibration.vibrate();
