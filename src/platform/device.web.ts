import { version } from '../../package.json';

export const appVersion = version;
export const deviceName = 'Trình duyệt';
