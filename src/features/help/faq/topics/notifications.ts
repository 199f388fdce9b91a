import type { FaqItem } from '../FaqItem';

export const notifications: FaqItem = {
  name: 'Thông báo',
  questions: [
    {
      name: 'Xem lại thông báo ở đâu?',
      detail: `<p>Chạm hình chuông ở góc trên bên phải trang chủ. Con số trên chuông là số thông báo bạn chưa đọc.</p>`,
    },
    {
      name: 'Vì sao tôi không nhận được thông báo?',
      detail: `<ol>
        <li>Mở phần cài đặt của điện thoại và cho phép ứng dụng gửi thông báo.</li>
        <li>Kiểm tra điện thoại có đang ở chế độ không làm phiền hay không.</li>
      </ol>
      <p>Những thông báo đã gửi cho bạn vẫn nằm trong hình chuông ở trang chủ.</p>`,
    },
  ],
};
