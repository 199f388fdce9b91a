import { pictureAddress } from '../../pictureAddress';
import type { FaqItem } from '../FaqItem';

export const deliveries: FaqItem = {
  name: 'Giao hàng (Delivery Man)',
  questions: [
    {
      name: 'Vì sao tôi không thấy nút "Tạo đơn"?',
      detail: `<p>Chỉ nhân viên giao hàng mới tạo đơn và đánh dấu nhiều đơn được. Bạn vẫn xem được các đơn trong danh sách.</p>`,
    },
    {
      name: 'Ứng dụng không nhận mã TF của tôi',
      detail: `<p>Kiểm tra lại mã trên phiếu chuyển hàng: mã bắt đầu bằng <b>ITRF</b>. Khi mã đúng, cửa hàng gửi và cửa hàng nhận hiện ra bên dưới.</p>`,
      images: [
        { url: pictureAddress('delivery_man/create/step_41'), des: 'Mã đúng thì có nơi gửi và nơi nhận' },
      ],
    },
    {
      name: 'Vì sao có đơn mới tôi không sửa được?',
      detail: `<p>Hàng của đơn đó đã được đóng gói. Bạn chỉ cần chạm <b>Nhận đơn và giao hàng</b>.</p>`,
    },
    {
      name: 'Khách không nhận hàng thì làm gì?',
      detail: `<p>Mở đơn đang giao, chạm <b>Huỷ đơn</b> và ghi lý do. Đơn đã huỷ không mở lại được; khi khách hẹn lại, bạn tạo đơn mới.</p>`,
      images: [{ url: pictureAddress('delivery_man/cancel/step_11'), des: 'Nút "Huỷ đơn" ở cuối trang' }],
    },
    {
      name: 'Đang xác nhận giao hàng thì mất mạng. Gửi lại có bị trùng không?',
      detail: `<p>Không. Ảnh vẫn còn trên trang. Khi có mạng, bạn chạm <b>Hoàn tất</b> lần nữa: ứng dụng hỏi hệ thống trước, nên đơn không bị ghi hai lần.</p>`,
    },
    {
      name: 'Ứng dụng báo đơn "vừa được cập nhật ở nơi khác" hoặc "đang do" đồng nghiệp giao',
      detail: `<p>Đơn đã được nhận, hoàn tất hoặc huỷ trước đó: bởi một đồng nghiệp, hoặc bởi chính bạn trên máy khác. Ứng dụng mở đơn ở trạng thái hiện tại và không gửi gì thêm.</p>`,
    },
  ],
};
