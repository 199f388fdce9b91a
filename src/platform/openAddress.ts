import { Linking } from 'react-native';

/** Hands an address to the app that handles its like. Nothing happens where there is none. */
export const openAddress = (address: string) => void Linking.openURL(address).catch(() => {});
