/*
 * Explains the store audit for two roles: employees count, and the store manager approves the
 * differences. The first two topics are about counting and the next two about approving, one
 * product or several at a time. The last one, on filtering, works on the list of products.
 */
import { writeGuide } from './writeGuide';

/**
 * Approving and filtering reuse this with its picture from the 'count' folder. The counting topic
 * takes only the text, as the picture belongs to its own first step.
 */
const openAudit = {
  text: 'Ở trang chủ, chạm "Xem thêm", rồi chạm "Kiểm kê mới".',
  picture: 'count/step_11',
};

/**
 * Units are entered separately: two unopened boxes and three loose strips are 2 under "Hộp" and 3
 * under "Vỉ". A recount replaces the earlier figures, so the full quantity is typed again and not
 * just the difference. Approving several at once continues from the list reached in the topic
 * before, and offers a box to tick only for products marked "Đã kiểm".
 */
export const GUIDE_INVENTORY_NEW = writeGuide({
  module_name: 'Kiểm kê',
  des_1: 'Nhân viên đếm hàng trong đợt kiểm kê của cửa hàng. Cửa hàng trưởng duyệt các chênh lệch.',
  pictures: 'store_audit',
  sections: [
    {
      title: 'Đếm một sản phẩm',
      pictures: 'count',
      steps: [
        [openAudit.text],
        [{ text: 'Chạm "Nhân viên".', remark: 'Nếu ứng dụng không hỏi, bạn vào thẳng đợt kiểm kê.' }],
        ['Chạm "KIỂM KÊ".'],
        [
          {
            text: 'Quét mã vạch của sản phẩm.',
            remark: 'Không quét được thì chạm ô tìm kiếm và nhập mã SKU hoặc tên.',
          },
        ],
        [
          {
            text: 'Đếm hàng và nhập số lượng của từng đơn vị.',
            remark: 'Số đếm bắt đầu từ 0. Hộp còn nguyên ghi ở "Hộp", vỉ lẻ ghi ở "Vỉ".',
          },
          'Chạm "Cập nhật".',
        ],
      ],
    },
    {
      title: 'Đếm lại',
      pictures: 'recount',
      steps: [
        ['Quét lại sản phẩm. Bạn thấy ai đã đếm và chênh lệch bao nhiêu.'],
        ['Chạm "Kiểm lại", rồi nhập lại toàn bộ số lượng.'],
      ],
    },
    {
      title: 'Duyệt chênh lệch',
      pictures: 'approve',
      steps: [
        [openAudit],
        ['Chạm "Cửa hàng trưởng".'],
        ['Chạm "Danh sách đã kiểm".'],
        ['Chạm một sản phẩm để xem chênh lệch.'],
        [{ text: 'Chạm "Duyệt".', remark: 'Số đếm chưa đúng thì chạm "Kiểm lại" và tự đếm.' }],
      ],
    },
    {
      title: 'Duyệt nhiều sản phẩm một lúc',
      pictures: 'approve_many',
      steps: [
        ['Trong danh sách, chạm nút hai dấu tích ở góc trên.'],
        [{ text: 'Đánh dấu các sản phẩm.', remark: 'Chỉ sản phẩm "Đã kiểm" mới có ô đánh dấu.' }],
        ['Chạm "Duyệt nhiều".'],
      ],
    },
    {
      title: 'Lọc kết quả',
      pictures: 'filter',
      steps: [
        [openAudit],
        ['Trong danh sách sản phẩm, chạm nút lọc.'],
        [
          {
            text: 'Chọn trạng thái, ngày hoặc nhân viên, rồi chạm "Áp dụng bộ lọc".',
            remark: 'Để xem lại tất cả, chạm "Xoá hết", rồi "Áp dụng bộ lọc".',
          },
        ],
      ],
    },
  ],
});
