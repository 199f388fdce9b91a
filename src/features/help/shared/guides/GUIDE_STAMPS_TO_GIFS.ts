/*
 * Builds the guide for exchanging a customer's collected stamps for gifts, from identifying the
 * customer through OTP confirmation to handing over the gift.
 */
import { writeGuide } from './writeGuide';

/**
 * Lines within a step are not necessarily sequential: step 2 offers scanning or a phone number as
 * alternatives. The gift is handed over only after the success message, and the second note
 * repeats that for failed attempts. The note array sits beside steps, so its troubleshooting lines
 * stay outside the numbered sequence.
 */
export const GUIDE_STAMPS_TO_GIFS = writeGuide({
  module_name: 'Tích tem đồi quà',
  des_1: 'Bạn đổi tem khách đã tích lũy lấy quà tặng.',
  pictures: 'guide_stamps_to_gifts',
  sections: [
    {
      title: 'Đổi quà',
      pictures: 'gift',
      steps: [
        ['Ở trang chủ, chạm "Xem thêm", rồi chạm "Tích tem đổi quà".'],
        [
          'Đưa mã trên thẻ hoặc điện thoại của khách vào khung hình.',
          'Hoặc chạm ô phía trên, nhập số điện thoại của khách, rồi chạm "Tìm kiếm".',
        ],
        [
          {
            text: 'Chọn quà khách muốn đổi.',
            remark: 'Xem "Số tem có thể sử dụng" để biết khách có đủ tem hay không.',
          },
          'Chạm "Đổi quà".',
        ],
        [
          {
            text: 'Chọn cách gửi mã OTP cho khách, rồi chạm "Gửi OTP".',
            remark: 'Khách nhận mã qua thông báo của ứng dụng, cuộc gọi hoặc tin nhắn.',
          },
        ],
        ['Chạm "OK" và hỏi khách mã vừa nhận.'],
        [
          {
            text: 'Nhập mã OTP, rồi chạm "Xác nhận".',
            remark: 'Nếu khách đưa mã QR, bạn chạm "Quét mã".',
          },
        ],
        ['Khi thấy "Đổi quà thành công", giao quà cho khách, rồi chạm "Tiếp tục đổi quà".'],
        ['Muốn xem lại quà đã đổi, chạm "Danh sách đổi quà".'],
      ],
      note: [
        'Không tìm thấy khách: kiểm tra lại số điện thoại, rồi chạm "Đồng bộ thông tin".',
        'Có lỗi khi đổi quà: đọc thông báo, chạm "Thử lại" và sửa mã OTP. Chưa giao quà khi chưa thấy báo thành công.',
      ],
    },
  ],
});
