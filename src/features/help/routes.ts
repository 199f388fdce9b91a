import type { RouteTable } from '@/app/ScreenLoader';
import type { GuideParams } from '@/components/frame/GuideData';

export interface HelpRoutes {
  GUIDE_SCREEN: GuideParams;
}

export const helpRoutes: RouteTable<HelpRoutes> = {
  GUIDE_SCREEN: async () => (await import('./guide/GuideScreen')).GuideScreen,
};
