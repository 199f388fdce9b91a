/*
 * Serves two fixed lists over REST, the cluster labels in full and the racks page by page, with
 * ids that follow from the position in each list.
 */
import { defineFeature } from '../../defineFeature';
import { pageFrom1 } from '../../replies';

const clusters = [
  'Văn phòng',
  'Khu dân cư',
  'Bệnh viện',
  'Trường học',
  'Chợ truyền thống',
  'Chung cư',
  'Khu công nghiệp',
  'Khu du lịch',
  'Trạm xăng',
];

const racks = ['Quầy thuốc', 'Kệ thực phẩm chức năng', 'Kệ chăm sóc da', 'Kệ mẹ và bé', 'Kệ khuyến mãi'];

export default defineFeature(() => ({
  rest: {
    'GET /clusters': () => ({ data: clusters.map((label, index) => ({ id: index + 1, label })) }),
    'GET /gateway/api/v1/rack-tracking': ({ page, size }: { page?: string; size?: string }) => {
      // The ids and codes count from 1, so the first rack is K1.
      const items = racks.map((name, index) => ({ id: index + 1, rack_code: `K${index + 1}`, name }));
      return { data: { items: pageFrom1(items, page, size) } };
    },
  },
}));
