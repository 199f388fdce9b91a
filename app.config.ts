import type { ExpoConfig } from 'expo/config';
import { withAndroidManifest } from 'expo/config-plugins';

const setting = (name: string, fallback: string) => process.env[name] || fallback;

const config: ExpoConfig = {
  name: 'Talvenoria',
  slug: 'talvenoria-employee',
  version: '2.7.4',
  scheme: 'talvenoria',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './src/resources/images/app-icon.png',
  runtimeVersion: { policy: 'appVersion' },
  updates: {
    url: process.env.UPDATES_URL,
    enabled: Boolean(process.env.UPDATES_URL),
    checkAutomatically: 'NEVER',
  },
  android: {
    package: setting('ANDROID_PACKAGE', 'vn.talvenoria.employee'),
    permissions: ['SYSTEM_ALERT_WINDOW', 'VIBRATE'],
  },
  ios: {
    bundleIdentifier: setting('IOS_BUNDLE_ID', 'vn.talvenoria.employee'),
    supportsTablet: false,
    infoPlist: { LSApplicationQueriesSchemes: ['tel', 'https', 'http'] },
  },
  web: { bundler: 'metro', output: 'single', lang: 'vi', favicon: './src/resources/images/app-icon.png' },
  experiments: { reactCompiler: true },
  plugins: [
    'expo-secure-store',
    [
      'expo-splash-screen',
      { image: './src/resources/images/logo.png', imageWidth: 160, backgroundColor: '#ffffff' },
    ],
    [
      'expo-location',
      { locationWhenInUsePermission: 'Ứng dụng cần vị trí của bạn để chấm công và tìm cửa hàng.' },
    ],
    [
      'expo-camera',
      { cameraPermission: 'Ứng dụng cần máy ảnh để quét mã và chụp ảnh.', recordAudioAndroid: false },
    ],
    [
      'expo-image-picker',
      { photosPermission: 'Ứng dụng cần ảnh của bạn để đính kèm vào yêu cầu.', microphonePermission: false },
    ],
    [
      'expo-media-library',
      {
        photosPermission: 'Ứng dụng cần ảnh của bạn để đính kèm vào yêu cầu.',
        savePhotosPermission: false,
        granularPermissions: ['photo'],
      },
    ],
    'expo-video',
    'expo-web-browser',
    ['onesignal-expo-plugin', { mode: setting('PUSH_MODE', 'development') }],
  ],
};

/** Android tells an app of no other apps but those it asks about: here, whatever dials a number. */
export default withAndroidManifest(config, (android) => {
  android.modResults.manifest.queries[0]!.intent!.push({
    action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
    data: [{ $: { 'android:scheme': 'tel' } }],
  });
  return android;
});
