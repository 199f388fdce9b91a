/*
 * Explains the stock count in which an employee compares the shelf with the quantity in the
 * system. The topics cover counting, counting again, filtering the results and looking at earlier
 * rounds.
 */
import { writeGuide } from './writeGuide';

/**
 * Quantities start from the system stock here, so a correct product needs no typing; in
 * GUIDE_INVENTORY_NEW they start from 0. The filter topic begins in "Danh sách SKU", and the way
 * there is told in the first step of the recount topic. Clearing a filter takes two taps, as "Xoá
 * hết" is followed by "Áp dụng bộ lọc".
 */
export const GUIDE_INVENTORY_APP = writeGuide({
  module_name: 'Kiểm kê',
  des_1: 'Bạn đếm hàng trên kệ theo từng đợt kiểm kê và so với số tồn trên hệ thống.',
  pictures: 'stock_count',
  sections: [
    {
      title: 'Đếm một sản phẩm',
      pictures: 'count',
      steps: [
        ['Chạm "KIỂM KÊ".'],
        [
          {
            text: 'Quét mã vạch của sản phẩm.',
            remark: 'Không quét được thì chạm ô tìm kiếm và nhập mã SKU hoặc tên.',
          },
        ],
        [
          {
            text: 'Đếm hàng trên kệ và sửa số lượng của từng đơn vị.',
            remark: 'Ứng dụng điền sẵn số tồn trên hệ thống. Đúng rồi thì không cần sửa.',
          },
          { text: 'Chạm "Cập nhật".', remark: 'Bạn trở lại trang quét và đếm sản phẩm tiếp theo.' },
        ],
      ],
    },
    {
      title: 'Đếm lại',
      pictures: 'recount',
      steps: [
        ['Vuốt sang trái, hoặc chạm dấu chấm thứ hai, để mở "Danh sách SKU".'],
        ['Chạm sản phẩm cần đếm lại.'],
        ['Chạm "Kiểm lại".'],
        ['Sửa số lượng, rồi chạm "Cập nhật".'],
      ],
    },
    {
      title: 'Lọc kết quả',
      pictures: 'filter',
      steps: [
        ['Trong "Danh sách SKU", chạm nút lọc.'],
        [
          {
            text: 'Chọn trạng thái, ngày hoặc nhân viên, rồi chạm "Áp dụng bộ lọc".',
            remark: 'Để xem lại tất cả, chạm "Xoá hết", rồi "Áp dụng bộ lọc".',
          },
        ],
      ],
    },
    {
      title: 'Xem các đợt trước',
      pictures: 'history',
      steps: [['Chạm nút đồng hồ ở góc dưới.'], ['Chạm một đợt để xem từng sản phẩm.']],
    },
  ],
});
