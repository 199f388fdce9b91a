import { pictureAddress } from '../../pictureAddress';
import type { FaqItem } from '../FaqItem';

export const notifications: FaqItem = {
  name: 'Thông báo',
  questions: [
    {
      name: 'Xem lại thông báo ở đâu?',
      detail: `<p>Chạm nút chuông ở góc trên bên phải trang chủ. Con số trên chuông là số thông báo bạn chưa đọc.</p>
      <p>Thông báo chưa đọc có nền xám. Chạm vào để đọc hết, hoặc để mở ngay việc cần làm.</p>`,
      images: [{ url: pictureAddress('faq/notifications/bell'), des: 'Nút chuông ở trang chủ' }],
    },
    {
      name: 'Làm sao để bỏ con số trên nút chuông?',
      detail: `<ol>
        <li>Chạm nút chuông ở trang chủ.</li>
        <li>Chạm nút ở góc trên bên phải, rồi <b>Đồng ý</b>.</li>
      </ol>
      <p>Tất cả thông báo được đánh dấu là đã xem, và vẫn nằm trong danh sách.</p>`,
      images: [{ url: pictureAddress('faq/notifications/all'), des: 'Nút đánh dấu đã xem tất cả' }],
    },
    {
      name: 'Vì sao điện thoại không báo khi có thông báo mới?',
      detail: `<ol>
        <li>Mở phần cài đặt của điện thoại và cho phép ứng dụng gửi thông báo.</li>
        <li>Tắt chế độ không làm phiền.</li>
      </ol>
      <p>Trong lúc chờ, bạn vẫn đọc được mọi thông báo khi chạm nút chuông ở trang chủ.</p>`,
    },
  ],
};
