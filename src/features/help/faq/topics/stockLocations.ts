import { pictureAddress } from '../../pictureAddress';
import type { FaqItem } from '../FaqItem';

export const stockLocations: FaqItem = {
  name: 'Vị trí hàng trong kho (Stock Location)',
  questions: [
    {
      name: 'Quét mã gói hàng rồi nhưng không có danh sách vị trí',
      detail: `<p>Hệ thống chưa ghi vị trí nào cho sản phẩm này, hoặc mạng vừa bị gián đoạn. Bạn vẫn làm tiếp được: chạm <b>Bắt đầu quét mã</b> và quét mã trên kệ.</p>`,
    },
    {
      name: 'Vì sao máy ảnh không tự quét mã tiếp theo?',
      detail: `<p>Mỗi mã cần một lần chạm <b>Bắt đầu quét mã</b>, để không quét nhầm kệ bên cạnh.</p>`,
      images: [{ url: pictureAddress('stock_location/check/step_32'), des: 'Nút "Bắt đầu quét mã"' }],
    },
    {
      name: 'Mã bị mờ, không quét được',
      detail: `<p>Chạm <b>Nhập tay</b>, gõ mã gói hàng và mã vị trí, rồi chạm <b>Gửi</b>.</p>`,
    },
    {
      name: 'Ứng dụng báo "Không tìm thấy sản phẩm"',
      detail: `<p>Theo hệ thống, sản phẩm không nằm ở vị trí bạn vừa quét. Đóng thông báo, quét lại gói hàng và chọn một vị trí trong danh sách.</p>`,
    },
    {
      name: 'Danh sách đã quét của tôi biến mất',
      detail: `<p>Danh sách chỉ giữ đến khi bạn rời trang <b>Kiểm tra vị trí</b>. Những lỗi bạn đã ghi nhận thì vẫn còn trong hệ thống.</p>`,
    },
    {
      name: '"Xác nhận đã cập nhật tất cả" xác nhận những gì?',
      detail: `<p>Những dòng chưa cập nhật đã hiện trong danh sách. Danh sách dài thì tải thêm khi bạn cuộn xuống, nên hãy cuộn đến cuối trước, hoặc làm nhiều lần.</p>`,
    },
  ],
};
