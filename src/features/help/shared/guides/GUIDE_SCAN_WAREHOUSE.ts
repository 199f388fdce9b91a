/*
 * Builds the guide for scanning totes in and out of the warehouse. The first section covers a
 * normal run in either direction, and the second deals with rejected or mistaken codes left in the
 * list.
 */
import { writeGuide } from './writeGuide';

/**
 * One section serves both directions because the steps are the same after the choice, and the
 * remark notes that each direction keeps a separate list. A rejected code does not hold back the
 * others: they are recorded while it stays with its reason.
 */
export const GUIDE_SCAN_WAREHOUSE = writeGuide({
  module_name: 'Quét nhà kho',
  des_1: 'Bạn quét mã tote khi hàng rời kho và khi tote trở về kho.',
  pictures: 'scan_warehouse',
  sections: [
    {
      title: 'Nhập kho và xuất kho',
      pictures: 'scan',
      steps: [
        [
          {
            text: 'Ở trang chủ, chạm "Quét nhà kho".',
            remark: 'Nếu không thấy, chạm "Xem thêm" trước.',
          },
        ],
        [
          {
            text: 'Chọn "Nhập kho" hoặc "Xuất kho".',
            remark: 'Chọn nhầm thì chạm nút hai mũi tên ở góc trên để đổi. Mỗi chiều có danh sách riêng.',
          },
        ],
        [
          {
            text: 'Chạm "Bắt đầu quét mã", rồi đưa mã tote vào khung. Làm lại cho từng tote.',
            remark:
              'Mã bị mờ thì chạm "Nhập Mã" và gõ. Trên máy quét cầm tay, bạn chỉ cần bấm nút quét liên tục.',
          },
        ],
        ['Chạm "Danh sách đã quét" để kiểm tra.', 'Chạm "Xác nhận tất cả".'],
        [
          {
            text: 'So số thùng với thực tế, rồi chạm "Ok".',
            remark: 'Mất mạng hay tắt ứng dụng cũng không mất mã: danh sách chờ đến khi bạn xác nhận được.',
          },
        ],
      ],
    },
    {
      title: 'Mã bị từ chối, mã quét nhầm',
      pictures: 'mend',
      steps: [
        [
          {
            text: 'Mã bị từ chối ở lại danh sách, lý do ghi bằng chữ đỏ.',
            remark: 'Những mã khác đã được ghi nhận.',
          },
        ],
        ['Để xoá mã, chạm nút thùng rác ở góc trên.', 'Đánh dấu mã cần xoá, rồi chạm "Xoá".'],
      ],
    },
  ],
});
