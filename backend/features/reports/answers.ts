import { defineFeature } from '../../defineFeature';
import { Refusal } from '../../replies';

const names = ['Doanh thu cửa hàng', 'Tồn kho theo khu vực', 'Sản phẩm bán chạy'];

export default defineFeature((world) => ({
  mutation: {
    viewBiReport({ report }: { report: number }) {
      const name = names[report - 1];
      if (!name) throw new Refusal('Không tìm thấy báo cáo');
      return {
        db_id: report,
        name,
        bi_id: `bi-${report}`,
        section: 'Cửa hàng',
        description: `${name} trong 30 ngày gần nhất`,
        embed_url: world.picture(name),
        access_token: `report-${report}`,
        image: world.picture(name),
        biDataset: { id: `dataset-${report}` },
      };
    },
  },
}));
