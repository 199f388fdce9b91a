import { pictureAddress } from '../../pictureAddress';
import type { FaqItem } from '../FaqItem';

export const shifts: FaqItem = {
  name: 'Chấm công và ca làm',
  questions: [
    {
      name: 'Làm sao để chấm công khi vào ca và kết thúc ca?',
      detail: `<ol>
        <li>Khi đã đến cửa hàng, mở <b>Chấm công</b>.</li>
        <li>Chạm <b>BẮT ĐẦU</b>, rồi <b>Đồng ý</b>. Khi thẻ ca ghi "Đang trong ca", giờ vào ca đã được lưu.</li>
        <li>Hết ca, chạm <b>KẾT THÚC</b>, chọn lý do và xác nhận.</li>
      </ol>`,
      images: [
        { url: pictureAddress('timekeeping/create/step_21'), des: 'Chạm "BẮT ĐẦU" khi vào ca' },
        { url: pictureAddress('timekeeping/create/step_31'), des: 'Chạm "KẾT THÚC" khi hết ca' },
      ],
    },
    {
      name: 'Tôi không thấy nút "BẮT ĐẦU"',
      questions: [
        {
          name: 'Thẻ ca ghi "Bạn chưa có ca làm việc"',
          detail: `<p>Hôm nay bạn chưa được xếp ca. Bạn hãy báo quản lý để được xếp ca, rồi mở lại Chấm công.</p>`,
        },
        {
          name: 'Thẻ ca ghi "Lỗi định vị cửa hàng"',
          detail: `<ol>
            <li>Bật định vị, và cho phép ứng dụng dùng vị trí chính xác của bạn.</li>
            <li>Chạm <b>Thử lại</b> trên thẻ ca, rồi vào ca hoặc kết thúc ca như thường.</li>
          </ol>`,
        },
        {
          name: 'Thẻ ca ghi "Lỗi kết nối máy chủ"',
          detail: `<p>Bạn kiểm tra kết nối mạng, rồi chạm nút thử lại trên thẻ ca.</p>`,
        },
      ],
    },
    {
      name: 'Tôi quên chấm công khi vào ca hoặc kết thúc ca',
      questions: [
        {
          name: 'Tôi quên vào ca hôm nay',
          detail: `<p>Chạm <b>BẮT ĐẦU</b> ngay khi nhớ ra, và <b>KẾT THÚC</b> khi hết ca như thường. Nếu sau đó ca được ghi là "Chưa hoàn thành", bạn gửi lý do để quản lý xác nhận ca.</p>`,
        },
        {
          name: 'Thẻ ca vẫn ghi "Đang trong ca" từ hôm trước',
          detail: `<p>Bạn chưa kết thúc ca đó, nên chưa thể bắt đầu ca hôm nay.</p>
          <ol>
            <li>Chạm <b>KẾT THÚC</b>, chọn lý do và xác nhận.</li>
            <li>Thẻ ca chuyển sang ca hôm nay: chạm <b>BẮT ĐẦU</b>.</li>
          </ol>
          <p>Bạn báo quản lý giờ về thật của ca trước.</p>`,
        },
        {
          name: 'Ca đã qua ghi "Vắng mặt" hoặc "Chưa hoàn thành"',
          code: 'SHIFT_CONFIRMATION',
          detail: `<p>Bạn gửi lý do để quản lý xác nhận ca đó:</p>
          <ol>
            <li>Mở <b>Chấm công</b> và chạm <b>Lịch sử</b>.</li>
            <li>Chạm ca làm cần xác nhận.</li>
            <li>Chạm <b>Gửi yêu cầu xác nhận</b>, nhập lý do, rồi chạm <b>Xác Nhận</b>.</li>
          </ol>
          <p>Giờ làm của ca chỉ thay đổi sau khi quản lý xác nhận.</p>`,
          images: [
            {
              url: pictureAddress('guide_manager_work_time/staff/step_41'),
              des: 'Nút này chỉ có ở ca vắng mặt hoặc chưa hoàn thành',
            },
          ],
        },
      ],
    },
    {
      name: 'Xem số giờ đã làm ở đâu?',
      detail: `<p>Mở <b>Chấm công</b> và chạm <b>Lịch sử</b>: mỗi ca có số giờ làm ở bên phải. Chạm một ca để xem giờ vào ca và giờ kết thúc.</p>`,
    },
    {
      name: 'Xem ngày công của cả tháng ở đâu?',
      detail: `<ol>
        <li>Mở <b>Chấm công</b> và chạm <b>Lịch sử</b>.</li>
        <li>Chạm nút lịch ở góc dưới bên phải.</li>
        <li>Chạm mũi tên cạnh tên tháng để xem tháng khác, hoặc chạm một ngày để xem ca của ngày đó.</li>
      </ol>
      <p>Phía trên lịch là số ngày công, ngày nghỉ phép, ca chưa hoàn thành và ca vắng mặt.</p>`,
      images: [
        {
          url: pictureAddress('faq/shifts/month'),
          des: 'Xanh dương: hoàn thành. Cam: chưa làm hoặc chưa hoàn thành. Đỏ: vắng mặt.',
        },
      ],
    },
  ],
};
