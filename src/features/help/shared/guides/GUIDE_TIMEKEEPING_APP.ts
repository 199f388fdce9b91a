import { writeGuide } from './writeGuide';

const openFromHome = {
  text: 'Ở trang chủ, chạm "Chấm công".',
  remark: 'Nếu không thấy, chạm "Xem thêm" trước.',
  picture: 'create/step_11',
};

export const GUIDE_TIMEKEEPING_APP = writeGuide({
  module_name: 'Chấm công',
  des_1: 'Bạn ghi nhận giờ vào ca và giờ kết thúc ca ngay tại cửa hàng.',
  pictures: 'timekeeping',
  sections: [
    {
      title: 'Vào ca và kết thúc ca',
      pictures: 'create',
      steps: [
        [openFromHome],
        [
          {
            text: 'Khi đã đến cửa hàng, chạm "BẮT ĐẦU".',
            remark: 'Hãy bật định vị trước: ứng dụng cần biết bạn đang ở cửa hàng.',
          },
          {
            text: 'Chạm "Đồng ý".',
            remark: 'Khi thẻ ca ghi "Đang trong ca", giờ vào ca đã được lưu.',
          },
        ],
        [
          'Hết ca, chạm "KẾT THÚC".',
          'Chạm ô vuông trước lý do, rồi chạm "Xác nhận".',
          {
            text: 'Chạm "Đồng ý".',
            remark: 'Khi nút "BẮT ĐẦU" hiện trở lại, giờ kết thúc đã được lưu.',
          },
        ],
      ],
    },
    {
      title: 'Lịch sử ca làm',
      pictures: 'history',
      steps: [
        [openFromHome],
        [
          'Chạm "Lịch sử" để xem những ca đã qua và số giờ làm.',
          'Chạm một ca để xem giờ vào ca và giờ kết thúc.',
          {
            text: 'Chạm nút lịch để xem ngày công của cả tháng.',
            remark:
              'Trên lịch, màu xanh dương là ca hoàn thành, cam là chưa làm hoặc chưa hoàn thành, đỏ là vắng mặt.',
          },
        ],
      ],
    },
    {
      title: 'Ca sắp tới',
      pictures: 'view',
      steps: [[openFromHome], ['Chạm "Ca làm việc" để xem những ca sắp tới: ngày, giờ và cửa hàng.']],
    },
  ],
});
