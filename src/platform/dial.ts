import { Linking } from 'react-native';

/** Shows a number in the phone's dialler, ready to call. False if there is no number, or nothing to dial it with. */
export async function dial(number: string) {
  // Older iPhones take an address with blanks in it for a file.
  const address = `tel:${number.replace(/[\s().-]/g, '')}`;
  if (!number || !(await Linking.canOpenURL(address))) return false;
  // An iPhone asks first, and may call it a failure when the answer is no.
  await Linking.openURL(address).catch(() => {});
  return true;
}
