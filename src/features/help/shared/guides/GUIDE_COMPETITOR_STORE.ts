/*
 * Explains how to record a store that another pharmacy chain has just opened, from placing it on
 * the map to sending the form.
 */
import { writeGuide } from './writeGuide';

/**
 * The two steps follow the two screens: the position is saved on the map first, then the details
 * are filled in. The remark on photos matters because the request for three views could otherwise
 * read as a condition for sending.
 */
export const GUIDE_COMPETITOR_STORE = writeGuide({
  module_name: 'Cửa hàng đối thủ',
  des_1: 'Bạn ghi lại những cửa hàng mà chuỗi nhà thuốc khác vừa mở.',
  pictures: 'competitors',
  sections: [
    {
      title: 'Thêm cửa hàng đối thủ',
      pictures: 'create',
      steps: [
        [
          'Ở trang chủ, chạm "Xem thêm", rồi chạm "Cửa hàng đối thủ".',
          'Chạm nút dấu cộng.',
          {
            text: 'Di chuyển bản đồ để mũi nhọn chỉ đúng cửa hàng, rồi chạm "Lưu".',
            remark: 'Bản đồ mở ở chỗ bạn đang đứng. Cửa hàng ở nơi khác thì tìm địa chỉ ở ô phía trên.',
          },
        ],
        [
          'Chọn tỉnh, quận và phường.',
          'Chọn đối thủ và ngày khai trương.',
          {
            text: 'Chụp cửa hàng từ ba phía.',
            remark: 'Không có ảnh vẫn gửi được.',
          },
          'Chạm "Tạo".',
        ],
      ],
    },
  ],
});
