/** The camera's code is only loaded when something looks through it. */
const camera = async () => (await import('expo-camera')).Camera;

export const hasCameraAccess = async () => (await (await camera()).getCameraPermissionsAsync()).granted;

export const askForCameraAccess = async () =>
  (await (await camera()).requestCameraPermissionsAsync()).granted;
