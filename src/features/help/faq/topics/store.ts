import { pictureAddress } from '../../pictureAddress';
import type { FaqItem } from '../FaqItem';

export const store: FaqItem = {
  name: 'Cửa hàng và định vị',
  questions: [
    {
      name: 'Làm sao để chọn đúng cửa hàng?',
      detail: `<p>Tên cửa hàng nằm ở đầu trang chủ. Khi bạn vừa đăng nhập, hoặc sang cửa hàng khác:</p>
      <ol>
        <li>Bật định vị của điện thoại.</li>
        <li>Chạm <b>CẬP NHẬT</b> cạnh tên cửa hàng.</li>
        <li>Nếu quanh bạn có nhiều cửa hàng, chọn cửa hàng của bạn rồi chạm <b>Chọn</b>.</li>
      </ol>`,
      images: [{ url: pictureAddress('faq/store/update'), des: 'Nút "CẬP NHẬT" ở đầu trang chủ' }],
    },
    {
      name: 'Ứng dụng không tìm thấy cửa hàng của tôi',
      questions: [
        {
          name: 'Ứng dụng báo "Vị trí không chính xác"',
          detail: `<p>Ứng dụng không thấy cửa hàng nào quanh bạn.</p>
          <ol>
            <li>Đứng gần cửa ra vào hoặc cửa sổ, chờ vài giây.</li>
            <li>Chạm <b>Thử lại</b>.</li>
          </ol>
          <p>Nếu vẫn không được, bạn gọi bộ phận Hỗ trợ và đọc vĩ độ, kinh độ ghi trong thông báo.</p>`,
        },
        {
          name: 'Ứng dụng hỏi tôi đang làm việc ở cửa hàng nào',
          detail: `<p>Sau mỗi lần đăng nhập, ứng dụng chưa biết bạn đang ở cửa hàng nào. Tính năng bạn mở cần điều đó.</p>
          <p>Khi đã đến cửa hàng, bạn chạm <b>Cập nhật cửa hàng</b>. Tính năng sẽ mở ra ngay.</p>`,
        },
        {
          name: 'Ứng dụng báo lỗi GPS',
          detail: `<ol>
            <li>Mở phần cài đặt của điện thoại và bật định vị.</li>
            <li>Cho phép ứng dụng dùng vị trí chính xác của bạn.</li>
            <li>Trở lại trang chủ và chạm <b>CẬP NHẬT</b>.</li>
          </ol>`,
        },
        {
          name: 'Ứng dụng báo "Chưa cập nhật được cửa hàng"',
          detail: `<p>Hệ thống chưa trả lời. Cửa hàng bạn chọn trước đó vẫn được giữ.</p>
          <p>Bạn kiểm tra kết nối mạng, rồi chạm <b>Thử lại</b>.</p>`,
        },
      ],
    },
  ],
};
