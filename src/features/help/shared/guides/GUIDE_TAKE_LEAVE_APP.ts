import { writeGuide } from './writeGuide';

export const GUIDE_TAKE_LEAVE_APP = writeGuide({
  module_name: 'Nghỉ phép',
  des_1: 'Bạn xem số ngày phép còn lại, gửi đơn xin nghỉ và theo dõi việc duyệt đơn.',
  pictures: 'leave',
  sections: [
    {
      title: 'Gửi đơn xin nghỉ',
      pictures: 'create',
      steps: [
        [
          { text: 'Ở trang chủ, chạm "Xem thêm", rồi chạm "Nghỉ phép".' },
          {
            text: 'Chạm nút bút chì.',
            remark: 'Phía trên là số ngày phép còn lại của năm trước và năm nay.',
          },
        ],
        [
          {
            text: 'Chọn loại nghỉ phép.',
            remark: 'Dưới ô này có ghi loại nghỉ đó được hưởng lương ra sao, có cần giấy tờ không.',
          },
          'Chọn ngày bắt đầu và ngày kết thúc. Cả hai ngày đều được tính là ngày nghỉ.',
          {
            text: 'Nhập mã của người thay thế, rồi chạm tên người đó.',
            remark: 'Bạn có thể bỏ trống nếu không cần người thay thế.',
          },
          {
            text: 'Chạm "GỬI ĐƠN".',
            remark: 'Quản lý nhận được thông báo, và bạn nhận được thông báo khi đơn được duyệt.',
          },
        ],
      ],
    },
    {
      title: 'Huỷ đơn mới gửi',
      pictures: 'cancel',
      steps: [
        [
          {
            text: 'Chạm "HUỶ" trên đơn đó, rồi chạm "Đồng ý".',
            remark: 'Bạn chỉ huỷ được đơn chưa được duyệt.',
          },
          'Bạn cũng có thể chạm vào đơn để xem chi tiết, rồi chạm "HUỶ".',
        ],
      ],
    },
    {
      title: 'Gửi giấy chứng nhận',
      pictures: 'certificate',
      steps: [
        [
          {
            text: 'Chạm "XÁC THỰC" trên đơn cần giấy chứng nhận, rồi chạm "Đồng ý".',
            remark: 'Chỉ đơn cần giấy chứng nhận, như nghỉ ốm, mới có nút này.',
          },
        ],
        [
          {
            text: 'Chụp đủ các trang, rồi chạm "GỬI XÁC THỰC".',
            remark: 'Giấy phẳng, đủ sáng, là bản gốc: quản lý phải đọc được từng dòng.',
          },
        ],
      ],
    },
    {
      title: 'Duyệt đơn (dành cho quản lý)',
      pictures: 'approve',
      steps: [
        [
          'Chạm "Xét duyệt" để xem đơn của nhân viên.',
          {
            text: 'Chạm nút ba chấm trên một đơn.',
            remark:
              'Màu bên trái: xanh lá là đơn mới, xanh dương là đã duyệt, đỏ là từ chối, xám là đã huỷ hoặc mới duyệt lần 1.',
          },
          'Chọn việc cần làm, rồi chạm "Đồng ý".',
        ],
        [
          {
            text: 'Để xem giấy chứng nhận, chạm vào đơn, rồi chạm ảnh "Chờ xác thực".',
          },
          {
            text: 'Chạm "Chấp nhận" hoặc "Từ chối".',
            remark: 'Chạm vào ảnh để phóng to. Khi bị từ chối, nhân viên gửi lại được ảnh khác.',
          },
        ],
      ],
    },
  ],
});
