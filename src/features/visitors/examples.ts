import type { RouteExamples } from '@/navigation/ScreenLoader';

import { ALL_VISITORS } from './VisitorFilter';
import type { VisitorRoutes } from './routes';

export const usedBy = 'pharmacist';

export const visitorExamples: RouteExamples<VisitorRoutes> = {
  FILTER_VISITOR_SCREEN: { filter: ALL_VISITORS, onFilterSuccess: () => {} },
  VISITOR_DETAIL_SCREEN: {
    data: {
      db_id: 56,
      name: 'Đặng Quốc Việt',
      status: 'Đã vào',
      checked_in_time: '2026-03-04 09:30',
      checked_out_time: null,
      company: 'Công ty Điện lạnh Hưng Thịnh',
      contact_person: 'Trần Minh Khoa',
      instrument_name: 'Thùng dụng cụ',
      identity_number: '079012345678',
      place: 'Kho trung tâm',
      images: [],
      created_at: '2026-03-04 09:28',
    },
  },
};
