import { mediaExamples } from '@/components/media/examples';
import { accountExamples } from '@/features/account/examples';
import { attendanceExamples } from '@/features/attendance/examples';
import { helpExamples } from '@/features/help/examples';
import { homeExamples } from '@/features/home/examples';
import { notificationExamples } from '@/features/notifications/examples';
import { shiftExamples } from '@/features/shifts/examples';

import type { RouteParams } from './routeTable';
import type { RouteExamples } from './ScreenLoader';

/** With these `npm run sweep` opens the screens that can't be opened without parameters. */
export const routeExamples: RouteExamples<RouteParams> = {
  ...mediaExamples,
  ...accountExamples,
  ...homeExamples,
  ...notificationExamples,
  ...helpExamples,
  ...shiftExamples,
  ...attendanceExamples,
};
