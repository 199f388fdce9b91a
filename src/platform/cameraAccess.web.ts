import { Camera } from 'expo-camera';

export const hasCameraAccess = async () => (await Camera.getCameraPermissionsAsync()).granted;

export const askForCameraAccess = async () => (await Camera.requestCameraPermissionsAsync()).granted;
