import { Linking } from 'react-native';

/**
 * Shows a web address outside the app, in whatever shows its like. Any page or record may name one, so that nothing
 * else is opened: no other app, and no file of this phone.
 */
export function openAddress(address: string) {
  if (/^https?:\/\//i.test(address)) Linking.openURL(address).catch(() => {});
}
