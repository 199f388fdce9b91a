import { pictureAddress } from '../../pictureAddress';
import type { FaqItem } from '../FaqItem';

export const shifts: FaqItem = {
  name: 'Chấm công và ca làm',
  questions: [
    {
      name: 'Làm sao để vào ca và kết thúc ca?',
      detail: `<ol>
        <li>Khi đã đến cửa hàng, mở <b>Chấm công</b>.</li>
        <li>Chạm <b>Bắt đầu</b>, rồi <b>Đồng ý</b>. Thẻ ca ghi "Đang trong ca" là giờ vào ca đã được lưu.</li>
        <li>Hết ca, chạm <b>Kết thúc</b> và chọn lý do.</li>
      </ol>`,
      images: [
        { url: pictureAddress('timekeeping/create/step_21'), des: 'Chạm "Bắt đầu" khi vào ca' },
        { url: pictureAddress('timekeeping/create/step_31'), des: 'Chạm "Kết thúc" khi hết ca' },
      ],
    },
    {
      name: 'Tôi không thấy nút "Bắt đầu"',
      questions: [
        {
          name: 'Thẻ ca ghi "Bạn chưa có ca làm việc"',
          detail: `<p>Hôm nay bạn chưa được xếp ca. Bạn hãy báo quản lý cửa hàng để được xếp ca, rồi mở lại Chấm công.</p>`,
        },
        {
          name: 'Thẻ ca ghi "Lỗi định vị cửa hàng"',
          detail: `<ol>
            <li>Bật định vị, và cho phép ứng dụng dùng vị trí chính xác của bạn.</li>
            <li>Đóng màn hình Chấm công và mở lại.</li>
          </ol>`,
        },
        {
          name: 'Thẻ ca ghi "Lỗi kết nối máy chủ"',
          detail: `<p>Bạn kiểm tra kết nối mạng, rồi chạm nút thử lại trên thẻ ca.</p>`,
        },
      ],
    },
    {
      name: 'Tôi quên vào ca hoặc quên kết thúc ca',
      code: 'SHIFT_CONFIRMATION',
      detail: `<p>Bạn gửi lý do để quản lý xác nhận ca đó:</p>
      <ol>
        <li>Mở <b>Chấm công</b> và chạm <b>Lịch sử</b>.</li>
        <li>Chạm ca làm cần xác nhận.</li>
        <li>Chạm <b>Gửi yêu cầu xác nhận</b>, nhập lý do, rồi chạm <b>Xác nhận</b>.</li>
      </ol>
      <p>Ca chưa được quản lý xác nhận thì giờ làm vẫn như đang ghi.</p>`,
      images: [
        {
          url: pictureAddress('guide_manager_work_time/staff/step_41'),
          des: 'Nút này chỉ có ở ca vắng mặt hoặc thiếu giờ',
        },
      ],
    },
    {
      name: 'Xem số giờ đã làm ở đâu?',
      detail: `<p>Mở <b>Chấm công</b> và chạm <b>Lịch sử</b>: mỗi ca có số giờ làm ở bên phải. Chạm nút lịch ở góc dưới để xem cả tháng.</p>`,
    },
  ],
};
