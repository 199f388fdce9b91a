/*
 * Takes the reader through handing a store's sales money to a driver: counting it and creating the
 * order, giving it away, or cancelling. Remarks hold the side paths, so the main text of each step
 * stays a single line of action.
 */
import { writeGuide } from './writeGuide';

/**
 * The order of the creating steps matters: revenue is entered before the notes are counted,
 * because "Khớp" appears when the two amounts are equal. "Tiếp tục" stands for two different taps,
 * one that goes on to the driver at once and one that follows the comparison with AX. The handover
 * topic is for orders created earlier and starts from the list.
 */
export const GUIDE_CASH = writeGuide({
  module_name: 'Đơn thu hộ',
  des_1: 'Bạn đếm tiền bán hàng của cửa hàng, tạo đơn và giao tiền cho tài xế.',
  pictures: 'cash',
  sections: [
    {
      title: 'Đếm tiền và tạo đơn',
      pictures: 'create',
      steps: [
        ['Ở trang chủ, chạm "Xem thêm", rồi chạm "Đơn thu hộ".'],
        ['Chạm "Tạo đơn".'],
        [
          'Chọn cửa hàng.',
          {
            text: 'Chọn ngày doanh thu, rồi nhập từng khoản thu của ngày đó.',
            remark: 'Giao tiền của nhiều ngày thì chạm "Thêm ngày doanh thu".',
          },
        ],
        [
          {
            text: 'Đếm tiền và nhập số tờ của từng mệnh giá.',
            remark: 'Dòng cuối trang báo "Khớp" khi tiền đếm được bằng doanh thu.',
          },
        ],
        [
          {
            text: 'Chạm "Tạo đơn ngay".',
            remark: 'Tài xế đang chờ thì chạm "Tiếp tục" để chọn tài xế và chụp biên bản luôn.',
          },
        ],
        [
          {
            text: 'So sánh với số tiền trên AX, rồi chạm "Tiếp tục".',
            remark: 'Nếu nhập sai, cửa hàng trưởng chạm "Hủy đơn" và nêu lý do.',
          },
        ],
      ],
    },
    {
      title: 'Giao tiền cho tài xế',
      pictures: 'hand_over',
      steps: [
        ['Chạm đơn trong danh sách.'],
        ['Chạm "Hoàn tất".'],
        [
          {
            text: 'Chọn đối tác.',
            remark: 'Cửa hàng có đối tác cố định thì không cần chọn.',
          },
          { text: 'Chọn tài xế.', remark: 'Chưa có tên tài xế thì chạm "Tạo mới".' },
        ],
        ['Chụp biên bản giao tiền.'],
        ['Chạm "Hoàn thành đơn".'],
      ],
    },
    {
      title: 'Huỷ đơn',
      pictures: 'cancel',
      steps: [
        [{ text: 'Chạm "Huỷ đơn".', remark: 'Chỉ cửa hàng trưởng của cửa hàng thấy nút này.' }],
        ['Nêu lý do, rồi chạm "Ok".'],
      ],
    },
  ],
});
