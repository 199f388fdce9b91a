export const appVersion = '2.7.04';
export const deviceName = 'Trình duyệt';
