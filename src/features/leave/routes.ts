import type { RouteTable } from '@/navigation/ScreenLoader';
import type { UploadFile } from '@/platform/UploadFile';

import type { CertificateParams } from './certificate/CertificateForm';
import type { LeaveDetailParams } from './detail/LeaveDetail';
import type { LeaveFormParams } from './form/CreateDayOffRequest';
import type { DayOffFilterParams } from './manage/DayOffFilterScreen';

export interface LeaveRoutes {
  DayOffContainer: undefined;
  DayOffDetailScreen: LeaveDetailParams;
  ManageDayOffDetailScreen: LeaveDetailParams;
  DayOffFilterScreen: DayOffFilterParams;
  CreateDayOffRequest: LeaveFormParams;
  DayOffVerfyMultiplePhotosScreen: CertificateParams & { images?: readonly UploadFile[] };
  DayOffVerfyScreen: CertificateParams & { image?: UploadFile | null };
}

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends LeaveRoutes {}
}

export const leaveRoutes: RouteTable<LeaveRoutes> = {
  DayOffContainer: async () => (await import('./container/DayOffContainer')).DayOffContainer,
  DayOffDetailScreen: async () => (await import('./own/DayOffDetailScreen')).DayOffDetailScreen,
  ManageDayOffDetailScreen: async () =>
    (await import('./manage/ManageDayOffDetailScreen')).ManageDayOffDetailScreen,
  DayOffFilterScreen: async () => (await import('./manage/DayOffFilterScreen')).DayOffFilterScreen,
  CreateDayOffRequest: async () => (await import('./form/CreateDayOffRequest')).CreateDayOffRequest,
  DayOffVerfyMultiplePhotosScreen: async () =>
    (await import('./certificate/DayOffVerfyMultiplePhotosScreen')).DayOffVerfyMultiplePhotosScreen,

  // Nothing opens this one.
  DayOffVerfyScreen: async () => (await import('./certificate/DayOffVerfyScreen')).DayOffVerfyScreen,
};
