/*
 * Builds the guide for setting up a display programme and proving it with photos, in one section.
 */
import { writeGuide } from './writeGuide';

/**
 * Photographing and completing share a step because an uploaded photo does not count until "Hoàn
 * thành" is tapped for that task. With three tasks, that means three taps.
 */
export const GUIDE_STORE_EXECUTION = writeGuide({
  module_name: 'Store Execution',
  des_1: 'Bạn trưng bày theo từng chương trình và chụp lại để cho thấy cửa hàng đã làm xong.',
  pictures: 'store_execution',
  sections: [
    {
      title: 'Chụp ảnh cho một chương trình',
      pictures: 'photograph',
      steps: [
        [{ text: 'Ở trang chủ, chạm "Xem thêm", rồi chạm "Store Execution".' }],
        [
          {
            text: 'Chạm chương trình cần làm.',
            remark: 'Lúc mới mở, bạn thấy những chương trình cửa hàng chưa hoàn thành.',
          },
        ],
        [
          {
            text: 'Trưng bày theo "Hình mẫu", rồi chạm "Thêm hình" để chụp lại.',
            remark: 'Mỗi việc nhận tối đa 5 ảnh.',
          },
          {
            text: 'Chạm "Hoàn thành" ở từng việc.',
            remark: 'Ảnh đã tải lên mà chưa chạm "Hoàn thành" thì chưa được tính.',
          },
        ],
      ],
    },
  ],
});
