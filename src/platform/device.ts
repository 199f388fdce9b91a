import * as Application from 'expo-application';
import * as Device from 'expo-device';

export const appVersion = Application.nativeApplicationVersion ?? '';
export const deviceName = Device.deviceName ?? Device.modelName ?? 'Điện thoại';
