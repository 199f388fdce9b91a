/*
 * Builds the guide for scanning totes when handing them to a driver and when receiving them at the
 * store. Both sections start from one shared home screen line, then split at the choice of
 * direction, and each has the scanned list checked before everything is confirmed.
 */
import { writeGuide } from './writeGuide';

/**
 * Its picture is the first image of "give", which "receive" also uses because the home screen is
 * the same.
 */
const openFromHome = {
  text: 'Ở trang chủ, chạm "Scan tote".',
  remark: 'Nếu không thấy, chạm "Xem thêm" trước.',
  picture: 'give/step_11',
};

/**
 * Order carries meaning in both flows. In "give", the remark on the vehicle scan says the plate is
 * typed in the following step, so nothing should be inserted between them. In "receive", the seal
 * scan comes right after its own tote, which is what pairs the two codes.
 */
export const GUIDE_SCAN_TOTE = writeGuide({
  module_name: 'Scan tote',
  des_1: 'Bạn quét tote khi giao cho tài xế và khi nhận hàng về cửa hàng.',
  pictures: 'scan_tote',
  sections: [
    {
      title: 'Giao hàng',
      pictures: 'give',
      steps: [
        [openFromHome],
        ['Chọn "Xuất hàng".'],
        [
          {
            text: 'Chạm "Bắt đầu quét mã", rồi đưa mã tote vào khung. Làm lại cho từng tote.',
            remark: 'Mã bị mờ thì chạm "Nhập Mã" và gõ.',
          },
        ],
        ['Chạm "Danh sách đã quét" để kiểm tra.'],
        ['Chạm "Xác nhận tất cả".'],
        ['Chạm "Ok".'],
        ['Khi tài xế đến, chạm "TRẢ HÀNG".'],
        [
          {
            text: 'Quét mã trên xe của tài xế.',
            remark: 'Xe không có mã thì chạm "Nhập biển số" và gõ ở bước sau.',
          },
        ],
        [
          {
            text: 'Bỏ dấu ở tote còn giữ lại cửa hàng, rồi chạm "Xác nhận".',
            remark: 'Khi thấy "Gửi yêu cầu trả hàng thành công", bạn giao tote cho tài xế.',
          },
        ],
      ],
    },
    {
      title: 'Nhận hàng',
      pictures: 'receive',
      steps: [
        [openFromHome],
        ['Chọn "Nhập hàng".'],
        ['Chạm "Bắt đầu quét mã", rồi đưa mã tote vào khung.'],
        [
          {
            text: 'Quét tiếp mã seal của chính tote đó.',
            remark: 'Thùng giấy (mã bắt đầu bằng C) không có seal. Một số cửa hàng không cần quét seal.',
          },
        ],
        ['Quét hết các tote, rồi chạm "Danh sách đã quét".'],
        ['Kiểm tra: mỗi tote nhựa có "Seal number" của nó.'],
        ['Chạm "Xác nhận tất cả".'],
        [
          {
            text: 'Chạm "Ok".',
            remark: 'Nếu có tote bị từ chối, lý do ghi bằng chữ đỏ dưới mã. Sửa xong, bạn xác nhận lại.',
          },
        ],
      ],
    },
  ],
});
