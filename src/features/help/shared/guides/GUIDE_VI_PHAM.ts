import { writeGuide } from './writeGuide';

export const GUIDE_VI_PHAM = writeGuide({
  module_name: 'Vi phạm',
  des_1: 'Bạn ghi nhận vi phạm tại cửa hàng, kèm ảnh.',
  pictures: 'violations',
  sections: [
    {
      title: 'Ghi nhận một vi phạm',
      pictures: 'report',
      steps: [
        [
          'Ở trang chủ, chạm "Xem thêm", rồi chạm "Vi phạm".',
          {
            text: 'Chạm nút dấu cộng.',
            remark:
              'Đầu trang ghi cửa hàng có vi phạm. Nếu không đúng, hãy cập nhật cửa hàng ở trang chủ trước.',
          },
        ],
        [
          { text: 'Chụp ảnh vi phạm.', remark: 'Cần ít nhất một ảnh. Bạn có thể thêm nhiều ảnh.' },
          {
            text: 'Chọn nhân viên vi phạm.',
            remark: 'Nếu không rõ là ai, bạn chỉ cần chọn khu vực.',
          },
          'Chọn loại vi phạm và lượt tuần tra, ghi rõ nội dung, rồi chạm "Lưu".',
        ],
      ],
    },
    {
      title: 'Xem lại vi phạm',
      pictures: 'look',
      steps: [
        [
          {
            text: 'Chạm một vi phạm để xem ảnh và nội dung.',
            remark: 'Muốn tìm theo nhân viên, bạn nhập tên vào ô tìm kiếm rồi chạm phím tìm trên bàn phím.',
          },
          'Chạm ảnh để xem lớn.',
        ],
      ],
    },
  ],
});
