import { Linking } from 'react-native';

/** Opens the app's own page in the phone's settings, where refused permissions are granted. */
export const openAppSettings = () => Linking.openSettings();
