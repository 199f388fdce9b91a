import { Linking } from 'react-native';

/** Shows a number in the phone's dialler, ready to call. False if there is no number, or nothing to dial it with. */
export async function dial(number: string) {
  const address = `tel:${number}`;
  if (!number || !(await Linking.canOpenURL(address))) return false;
  await Linking.openURL(address);
  return true;
}
