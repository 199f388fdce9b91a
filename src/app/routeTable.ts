import type { MediaRoutes } from '@/components/media/routes';
import { mediaRoutes } from '@/components/media/routes';
import type { AccountRoutes } from '@/features/account/routes';
import { accountRoutes } from '@/features/account/routes';
import type { AttendanceRoutes } from '@/features/attendance/routes';
import { attendanceRoutes } from '@/features/attendance/routes';
import type { HelpRoutes } from '@/features/help/routes';
import { helpRoutes } from '@/features/help/routes';
import type { HomeRoutes } from '@/features/home/routes';
import { homeRoutes } from '@/features/home/routes';
import type { NotificationRoutes } from '@/features/notifications/routes';
import { notificationRoutes } from '@/features/notifications/routes';
import type { ShiftRoutes } from '@/features/shifts/routes';
import { shiftRoutes } from '@/features/shifts/routes';
import type { RouteTable, ScreenLoader } from './ScreenLoader';
import { unbuiltRoutes } from './unbuiltRoutes';

interface ShellRoutes {
  Splash: undefined;
}

/** Their screens will say what they read; until then they may be given anything. */
type UnbuiltRoutes = {
  [Name in (typeof unbuiltRoutes)[number]]: object | Record<string, unknown> | undefined;
};

/** Every route of the app with the parameters that its screen reads. */
export interface RouteParams
  extends
    ShellRoutes,
    MediaRoutes,
    AccountRoutes,
    HomeRoutes,
    HelpRoutes,
    NotificationRoutes,
    ShiftRoutes,
    AttendanceRoutes,
    UnbuiltRoutes {}

export type RouteName = keyof RouteParams;

const openUnbuilt: ScreenLoader = async () => (await import('./UnbuiltScreen')).UnbuiltScreen;

export const routeTable: RouteTable<RouteParams> = {
  Splash: async () => (await import('./SplashScreen')).SplashScreen,
  ...mediaRoutes,
  ...accountRoutes,
  ...homeRoutes,
  ...helpRoutes,
  ...notificationRoutes,
  ...shiftRoutes,
  ...attendanceRoutes,
  ...(Object.fromEntries(unbuiltRoutes.map((name) => [name, openUnbuilt])) as RouteTable<UnbuiltRoutes>),
};
