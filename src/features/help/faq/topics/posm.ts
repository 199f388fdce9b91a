import { pictureAddress } from '../../pictureAddress';
import type { FaqItem } from '../FaqItem';

export const posm: FaqItem = {
  name: 'POSM và vật phẩm quảng cáo',
  questions: [
    {
      name: 'Ứng dụng báo "Không tìm thấy POSM nào"',
      detail: `<p>Cửa hàng bạn đang làm việc không có mã này. Kiểm tra cửa hàng của bạn ở trang chủ, rồi quét lại. Mã bị mờ thì nhập vào ô <b>Nhập mã POSM</b>.</p>`,
      images: [{ url: pictureAddress('posm/check/step_21'), des: 'Ô nhập mã POSM' }],
    },
    {
      name: 'Vì sao nút "Dán posm" có màu xám?',
      detail: `<p>Vị trí chưa có mã QR, chưa có hình POSM, hoặc POSM đã được dán rồi. Nếu chưa có mã, chạm <b>Dán qrcode</b> trước. Nếu chưa có hình, tạo hình ở <b>Tạo hình POSM</b>.</p>`,
      images: [{ url: pictureAddress('posm/check/step_31'), des: 'Dán mã QR trước, dán POSM sau' }],
    },
    {
      name: 'Tôi đã thay ảnh vị trí, vì sao người khác chưa thấy?',
      detail: `<p>Ảnh còn ghi <b>Ảnh mới, chưa gửi</b> thì chưa được lưu. Nhập đủ kích thước, rồi chạm <b>Xác nhận</b>. Riêng ảnh ở mục <b>Ảnh thực tế</b> thì được gửi ngay.</p>`,
      images: [{ url: pictureAddress('posm/place/step_33'), des: 'Nút "Xác nhận" gửi ảnh và kích thước' }],
    },
    {
      name: 'Đang gửi ảnh thực tế thì mất mạng. Có phải chụp lại không?',
      detail: `<p>Không. Ảnh chưa gửi được vẫn còn trên trang. Khi có mạng, chạm <b>Gửi lại</b>. Đừng rời trang trước khi gửi xong, vì ảnh chưa gửi sẽ mất.</p>`,
    },
    {
      name: 'Hộp đèn hoặc kệ quảng cáo bị hỏng thì báo ở đâu?',
      detail: `<p>Mở <b>POSM new</b>, quét mã của vị trí, rồi chạm <b>Bảo trì</b>. Yêu cầu được gửi đến bộ phận Marketing.</p>`,
      images: [{ url: pictureAddress('posm/repair/step_12'), des: 'Nút "Bảo trì"' }],
    },
    {
      name: 'POSM được giao thiếu hoặc giao nhiều lần thì xác nhận thế nào?',
      detail: `<p>Mỗi lần nhận, nhập đúng số lượng của lần đó và chụp một ảnh. Ứng dụng tự cộng các lần nhận lại. Phần còn thiếu nằm ở dòng <b>Số lượng chưa nhận</b>.</p>`,
      images: [{ url: pictureAddress('posm/receive/step_31'), des: 'Số lượng của lần nhận này' }],
    },
    {
      name: 'Xác nhận POSM báo "Vừa có thêm một lần nhận POSM này"',
      detail: `<p>Có người ở cửa hàng vừa xác nhận trước bạn. Xem <b>Lịch sử</b>: nếu đó là cùng một lần giao, bạn không cần gửi nữa. Nếu là lần giao khác, chạm <b>Xác nhận</b> lần nữa.</p>`,
    },
    {
      name: 'Vì sao tôi không thấy "Report POSM" và "Xác nhận POSM"?',
      detail: `<p>Hai mục này chỉ hiện với người được cấp quyền. Nếu công việc của bạn cần đến, hãy nhờ quản lý đề nghị cấp quyền.</p>`,
    },
  ],
};
