import { pictureAddress } from '../../pictureAddress';
import type { FaqItem } from '../FaqItem';

export const gifts: FaqItem = {
  name: 'Tích tem đổi quà',
  questions: [
    {
      name: 'Khách không nhận được mã OTP thì làm sao?',
      detail: `<p>Chạm <b>Hủy</b>, rồi chạm <b>Đổi quà</b> lần nữa và chọn cách gửi khác, ví dụ <b>SMS OTP</b>.</p>`,
      images: [
        { url: pictureAddress('guide_stamps_to_gifts/gift/step_41'), des: 'Chọn cách gửi mã OTP cho khách' },
      ],
    },
    {
      name: 'Nhập sai mã OTP có phải gửi mã mới không?',
      detail: `<p>Không. Chạm <b>Thử lại</b>, sửa mã, rồi chạm <b>Xác nhận</b>.</p>`,
    },
    {
      name: 'Mất mạng khi đang đổi quà, khách có bị trừ tem hai lần không?',
      detail: `<p>Không. Khi có mạng, chạm <b>Thử lại</b>, rồi chạm <b>Xác nhận</b>. Ứng dụng kiểm tra lần đổi trước rồi mới gửi tiếp.</p>
      <p>Bạn chỉ giao quà khi ứng dụng báo khách đã đổi được.</p>`,
    },
    {
      name: 'Vì sao không tìm thấy khách theo số điện thoại?',
      detail: `<p>Khách vừa đăng ký có thể chưa có trong hệ thống đổi quà. Chạm <b>Đồng bộ thông tin</b> để lấy thông tin của khách.</p>`,
      images: [{ url: pictureAddress('guide_stamps_to_gifts/gift/step_91'), des: 'Nút "Đồng bộ thông tin"' }],
    },
    {
      name: 'Vì sao không có nút "Đổi quà"?',
      detail: `<p>Mỗi khách đổi được tối đa 3 lần. Khách đã đổi đủ 3 lần thì không còn nút này.</p>`,
    },
  ],
};
