import type { FaqItem } from '../FaqItem';

export const scanning: FaqItem = {
  name: 'Quét mã và chụp ảnh',
  questions: [
    {
      name: 'Máy ảnh không đọc được mã',
      detail: `<ul>
        <li>Đưa trọn mã vào khung, cách máy khoảng một gang tay, và giữ yên.</li>
        <li>Tránh để đèn làm lóa mã. Lau ống kính nếu ảnh bị mờ.</li>
        <li>Nếu phía trên khung có ô nhập, bạn gõ mã vào đó.</li>
      </ul>`,
    },
    {
      name: 'Ứng dụng xin quyền dùng máy ảnh',
      detail: `<p>Ứng dụng cần máy ảnh để quét mã và chụp ảnh. Nếu đã lỡ từ chối:</p>
      <ol>
        <li>Chạm <b>Mở cài đặt</b>.</li>
        <li>Cho phép ứng dụng dùng máy ảnh.</li>
        <li>Trở lại ứng dụng: máy ảnh tự bật.</li>
      </ol>`,
    },
    {
      name: 'Dùng máy quét cầm tay thế nào?',
      detail: `<p>Trên máy quét cầm tay, trang quét có một ô nhập thay cho máy ảnh. Bạn chỉ cần bấm nút quét của máy: mã tự vào ô đó và được tìm ngay.</p>
      <p>Muốn tìm theo tên, chạm <b>Mở trang tìm kiếm</b> bên dưới ô nhập.</p>`,
    },
  ],
};
