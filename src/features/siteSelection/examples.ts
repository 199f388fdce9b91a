import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { SiteSelectionRoutes } from './routes';

export const siteSelectionExamples: RouteExamples<SiteSelectionRoutes> = {
  FILTER_STATUS_LOCATION: { filterSuccess: () => {} },
  SITE_DETAIL_SCREEN: { id: 638 },
  SITE_SCORING_SCREEN: {
    db_id: 638,
    site: {
      id: 'SiteSelection-638',
      db_id: 638,
      street_no: '120',
      street_name: 'Nguyễn Trãi',
      city: { id: 'Area-1', db_id: 1, name: 'TP. Hồ Chí Minh' },
    } as SiteSelectionRoutes['SITE_SCORING_SCREEN']['site'],
  },
};
