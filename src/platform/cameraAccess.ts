import { Camera } from 'expo-camera';
import { PermissionsAndroid } from 'react-native';

import { os } from './os';

const explanation = {
  title: 'Permission to use camera',
  message: 'We need your permission to use your camera',
  buttonPositive: 'Ok',
  buttonNegative: 'Cancel',
};

export const hasCameraAccess = async () => (await Camera.getCameraPermissionsAsync()).granted;

/** Asks the user. After a "no" only the phone's settings can still grant it. */
export async function askForCameraAccess() {
  if (os === 'ios') return (await Camera.requestCameraPermissionsAsync()).granted;
  return (await PermissionsAndroid.request('android.permission.CAMERA', explanation)) === 'granted';
}
