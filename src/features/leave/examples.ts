import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { LeaveRoutes } from './routes';

/** A sick leave of the area manager's own, whose certificate is still to come. */
const certified = {
  type: 'user',
  item: {
    db_id: 3004,
    db_status: 1,
    db_verify_status: 1,
    images: [],
    apiPermissions: ['uploadAttachmentStoreDateOffRequest'],
  },
} as const;

export const leaveExamples: RouteExamples<LeaveRoutes> = {
  DayOffDetailScreen: { db_id: 3001 },
  ManageDayOffDetailScreen: { db_id: 1005 },
  DayOffFilterScreen: { callBack: () => {} },
  CreateDayOffRequest: { type: 'manage' },
  DayOffVerfyMultiplePhotosScreen: certified,
  DayOffVerfyScreen: certified,
};
