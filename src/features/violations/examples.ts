import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { ViolationRoutes } from './routes';

export const usedBy = 'pharmacist';

export const violationExamples: RouteExamples<ViolationRoutes> = {
  VIOLATE_DETAIL_SCREEN: {
    data: {
      db_id: 1,
      employee_code: '10006',
      employee_name: 'Nguyễn Thị Lan',
      employee_avatar: null,
      reporter_id: 4,
      description: 'Không đeo bảng tên khi tư vấn cho khách',
      report_time: '2026-03-04 09:30',
      images: [],
      breach_type: 'Tác phong, đồng phục',
      patrol: 'Tuần tra ca sáng',
      place: null,
    },
  },
};
