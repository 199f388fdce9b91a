import type { ExpoConfig } from 'expo/config';
import { AndroidConfig, withAndroidManifest } from 'expo/config-plugins';

import { version } from './package.json';

const setting = (name: string, fallback: string) => process.env[name] || fallback;

/**
 * Where the directory leads back to may be an address of its own kind. Android gives the app only what it claims, and
 * other apps may use the same scheme, so it claims no more than this.
 */
const [, scheme, host, path] =
  /^(?!https?:)([^:]+):(?:\/\/([^/]*)(\/[^?#]*)?)?/.exec(
    setting('EXPO_PUBLIC_DIRECTORY_REDIRECT_URL_ANDROID', ''),
  ) ?? [];
const wayBack = scheme && {
  scheme,
  ...(host && { host }),
  ...(host && path && { path: decodeURIComponent(path) }),
};

const whyLocation = 'Ứng dụng cần vị trí của bạn để chấm công và tìm cửa hàng.';
const whyCamera = 'Ứng dụng cần máy ảnh để quét mã và chụp ảnh.';
const whyPhotos = 'Ứng dụng cần ảnh của bạn để đính kèm vào yêu cầu.';
/** Apple wants a reason for all that a library could ask for. */
const notAskedFor = 'Ứng dụng không dùng quyền này.';

const updatesUrl = process.env.UPDATES_URL || undefined;
const updatesCertificate = process.env.UPDATES_CERTIFICATE || undefined;
if (updatesUrl && !updatesCertificate) {
  throw new Error('UPDATES_URL is set without UPDATES_CERTIFICATE: phones would run what anybody sends them');
}

/** Stores take a release only with a higher number than the last. Each part of the version has three digits: 2007004. */
const buildNumber = version.split('.').reduce((number, part) => number * 1000 + Number(part), 0);

const config: ExpoConfig = {
  name: 'Talvenoria',
  slug: 'talvenoria-employee',
  version,
  scheme: 'talvenoria',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './src/resources/images/app-icon.png',
  runtimeVersion: { policy: 'appVersion' },
  updates: {
    url: updatesUrl,
    enabled: Boolean(updatesUrl),
    checkAutomatically: 'NEVER',
    codeSigningCertificate: updatesCertificate,
    codeSigningMetadata: updatesCertificate ? { keyid: 'main', alg: 'rsa-v1_5-sha256' } : undefined,
  },
  android: {
    package: setting('ANDROID_PACKAGE', 'vn.talvenoria.employee'),
    versionCode: buildNumber,
    // Nothing but the push service's name for the phone would come back, and two phones would share it.
    allowBackup: false,
    // The phone cuts the icon to its own shape, and may colour it.
    adaptiveIcon: {
      foregroundImage: './src/resources/images/app-icon-front.png',
      monochromeImage: './src/resources/images/app-icon-front.png',
      backgroundColor: '#3268ad',
    },
    permissions: ['SYSTEM_ALERT_WINDOW', 'VIBRATE'],
    // Photos come from the system's own picker.
    blockedPermissions: ['android.permission.READ_MEDIA_VISUAL_USER_SELECTED'],
    intentFilters: wayBack
      ? [{ action: 'VIEW', data: [wayBack], category: ['DEFAULT', 'BROWSABLE'] }]
      : undefined,
  },
  ios: {
    bundleIdentifier: setting('IOS_BUNDLE_ID', 'vn.talvenoria.employee'),
    buildNumber: String(buildNumber),
    appleTeamId: process.env.APPLE_TEAM_ID || undefined,
    supportsTablet: false,
    // The store asks this at each upload: the app has no encryption but that of the system and of connections.
    config: { usesNonExemptEncryption: false },
    infoPlist: {
      LSApplicationQueriesSchemes: ['tel', 'https', 'http'],
      // The system's own buttons in the app, such as those of the camera, speak its language.
      CFBundleDevelopmentRegion: 'vi',
      CFBundleLocalizations: ['vi'],
    },
  },
  web: { bundler: 'metro', output: 'single', lang: 'vi', favicon: './src/resources/images/app-icon.png' },
  experiments: { reactCompiler: true },
  plugins: [
    // What stands first has the last word: this one mends what the next one writes, which wants to be before all others.
    './plugins/withoutUnsetTeam',
    ['onesignal-expo-plugin', { mode: setting('PUSH_MODE', 'development'), iPhoneDeploymentTarget: '16.4' }],
    ['expo-secure-store', { faceIDPermission: false, configureAndroidBackup: false }],
    [
      'expo-splash-screen',
      { image: './src/resources/images/logo.png', imageWidth: 160, backgroundColor: '#ffffff' },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: whyLocation,
        locationAlwaysAndWhenInUsePermission: whyLocation,
        locationAlwaysPermission: whyLocation,
        motionUsagePermission: notAskedFor,
      },
    ],
    [
      'expo-camera',
      { cameraPermission: whyCamera, microphonePermission: notAskedFor, recordAudioAndroid: false },
    ],
    [
      'expo-image-picker',
      { photosPermission: whyPhotos, cameraPermission: whyCamera, microphonePermission: false },
    ],
    [
      'expo-media-library',
      {
        photosPermission: whyPhotos,
        savePhotosPermission: false,
        // Else an iPhone asks at each start which photos the app may see, once somebody has chosen some.
        preventAutomaticLimitedAccessAlert: true,
        granularPermissions: [],
      },
    ],
    '@maplibre/maplibre-react-native',
    './plugins/withCompanySignature',
    './plugins/withoutTransfer',
    'expo-video',
    'expo-web-browser',
  ],
};

/**
 * What changes on a phone while somebody works on it: a scanner connects, letters grow. Android would begin the page
 * anew, without what was typed. React Native follows all of these by itself, but not a display's new density.
 */
const followed = [
  ...['navigation', 'touchscreen', 'fontScale', 'fontWeightAdjustment', 'colorMode'],
  ...['locale', 'layoutDirection', 'mcc', 'mnc'],
];

export default withAndroidManifest(config, (android) => {
  const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(android.modResults);
  activity['android:configChanges'] = [activity['android:configChanges'], ...followed].join('|');
  // Android tells an app of no other apps but those it asks about: here, whatever dials a number.
  android.modResults.manifest.queries[0]!.intent!.push({
    action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
    data: [{ $: { 'android:scheme': 'tel' } }],
  });
  return android;
});
