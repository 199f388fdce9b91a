/*
 * Turns a fixed table of report names, grouped by section, into the full records that the back
 * office publishes. Ids are given by position, and every other id, link and token in a record is
 * built from that number, with the world adding its URL and a picture.
 */
import type { World } from '../../world/createWorld';

const sections: Record<string, string[]> = {
  'Cửa hàng': [
    'Doanh thu cửa hàng',
    'Tồn kho theo khu vực',
    'Sản phẩm bán chạy',
    'Khách quay lại',
    'Giờ đông khách',
    'Giá trị hoá đơn trung bình',
    'Đơn thuốc theo ngày',
    'So sánh cửa hàng cùng khu vực',
    'Khách hàng thân thiết',
  ],
  'Hàng hoá': [
    'Hàng cận date',
    'Hàng chậm bán',
    'Tỉ lệ hết hàng',
    'Hàng huỷ theo tháng',
    'Chuyển hàng giữa các cửa hàng',
    'Biên lợi nhuận theo nhóm hàng',
    'Hàng khuyến mãi',
    'Sức mua theo mùa',
  ],
  'Nhân sự': [
    'Năng suất theo ca',
    'Giờ công theo cửa hàng',
    'Kết quả đào tạo',
    'Tỉ lệ nghỉ phép',
    'Doanh thu theo dược sĩ',
    'Điểm kiểm tra QA/QC',
    'Xếp hạng khu vực',
  ],
};

/** What the back office has published. The last report is the one that everybody reads. */
export function createReports(world: World) {
  // The order of sections and names decides the ids: the first section holds nine names, so the
  // second starts at 10. Inserting a name anywhere but at the end renumbers all that follow.
  const named = Object.entries(sections).flatMap(([section, names]) =>
    names.map((name) => ({ name, section })),
  );
  const ids = named.map((_, index) => index + 1);
  return [...named, { name: 'Tổng quan chuỗi', section: 'Cửa hàng' }].map(({ name, section }, index) => {
    // The appended overview report has no entry in ids, so it takes 149 and keeps it when names
    // are added above, as long as they stay fewer than that.
    const db_id = ids[index] ?? 149;
    return {
      id: `BiReport-${db_id}`,
      db_id,
      name,
      bi_id: `bi-${db_id}`,
      section,
      description: `${name} trong 30 ngày gần nhất`,
      instruction: 'Số liệu được cập nhật mỗi sáng.',
      embed_url: `${world.url}/back-office/bi/viewEmbedBiReports/${db_id}`,
      access_token: `report-${db_id}`,
      image: world.picture(name),
      biDataset: { id: `dataset-${db_id}`, db_id, name, bi_id: `data-${db_id}`, description: section },
    };
  });
}
