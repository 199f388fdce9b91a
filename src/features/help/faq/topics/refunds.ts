import { pictureAddress } from '../../pictureAddress';
import type { FaqItem } from '../FaqItem';

export const refunds: FaqItem = {
  name: 'Hoàn tiền chênh lệch',
  questions: [
    {
      name: 'Xem tiền chênh lệch được hoàn của tháng trước ở đâu?',
      detail: `<ol>
        <li>Ở trang chủ, chạm <b>Xem thêm</b>, rồi chạm <b>Hoàn tiền chênh lệch</b>.</li>
        <li>Chạm <b>Chọn tháng</b>, chọn tháng trước, rồi chạm <b>OK</b>.</li>
      </ol>`,
      images: [{ url: pictureAddress('refunds/month/step_22'), des: 'Chọn tháng, rồi chạm "OK"' }],
    },
    {
      name: 'Vì sao có tuần không có số tiền?',
      detail: `<p>Tuần để trống là tuần chưa có số liệu. Bạn kéo trang xuống để tải lại.</p>
      <p>Tuần có <b>0 vnđ</b> đã có số liệu, nhưng không có tiền được hoàn.</p>`,
    },
    {
      name: 'Tôi xem tiền hoàn của cửa hàng khác được không?',
      detail: `<p>Được, nếu bạn phụ trách cửa hàng đó. Chạm <b>CẬP NHẬT</b>, nhập mã cửa hàng rồi chọn cửa hàng.</p>
      <p>Cửa hàng bạn đang làm việc không thay đổi.</p>`,
    },
    {
      name: 'Vì sao tôi không thấy "Hoàn tiền chênh lệch"?',
      detail: `<p>Chỉ người được cấp quyền mới thấy tính năng này. Nếu công việc của bạn cần đến, hãy nhờ quản lý đề nghị cấp quyền.</p>`,
    },
  ],
};
