import { writeGuide } from './writeGuide';

const openSlips = {
  text: 'Ở trang chủ, chạm "Xem thêm", rồi chạm "Tote Delivery".',
  picture: 'create/step_11',
};

export const GUIDE_TOTE_DELIVERY = writeGuide({
  module_name: 'Tote Delivery',
  des_1:
    'Kho lập phiếu cho mỗi chuyến hàng: tài xế nào, đến cửa hàng nào, bao nhiêu thùng. Cửa hàng xác nhận khi nhận đủ.',
  pictures: 'tote_delivery',
  sections: [
    {
      title: 'Lập phiếu xuất hàng',
      pictures: 'create',
      steps: [
        [openSlips.text],
        ['Chạm nút dấu cộng.'],
        [
          {
            text: 'Nhập biển số xe hoặc tên tài xế, chạm "Chọn", rồi chạm "Tiếp tục".',
            remark: 'Chưa biết tài xế thì chạm "Tiếp tục" luôn. Bạn bổ sung sau bằng "Sửa phiếu hàng".',
          },
        ],
        [
          'Chạm "Thêm điểm giao", rồi chạm "Bấm chọn cửa hàng" và chọn cửa hàng nhận.',
          'Nhập số thùng carton, tote nhựa lớn và tote nhựa nhỏ, rồi chạm "Tiếp tục".',
        ],
        ['Kiểm tra lại phiếu, rồi chạm "Tiếp tục" để gửi.'],
      ],
    },
    {
      title: 'Sửa hoặc huỷ phiếu',
      pictures: 'change',
      steps: [
        [
          {
            text: 'Chạm nút ba chấm trên phiếu.',
            remark: 'Phiếu không có nút ba chấm đã lên đường hoặc đã xong, nên không đổi được nữa.',
          },
        ],
        ['Chạm "Sửa phiếu hàng" hoặc "Huỷ phiếu hàng".'],
      ],
    },
    {
      title: 'Nhận hàng tại cửa hàng',
      pictures: 'receive',
      steps: [[openSlips], ['Chạm "Nhập".'], ['Đếm thùng và tote so với phiếu. Khi đủ, chạm "Xác nhận".']],
    },
  ],
});
