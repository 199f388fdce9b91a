export { CameraView as Camera } from 'expo-camera';
