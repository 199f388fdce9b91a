import type { PhoneOS } from './os';

/** The browser is a test phone: an Android one unless the setting or `?phone=ios` says otherwise. */
const wanted = new URLSearchParams(location.search).get('phone') ?? process.env.EXPO_PUBLIC_WEB_PHONE;

export const os: PhoneOS = wanted === 'ios' ? 'ios' : 'android';
