/*
 * Builds the pre-opening checklist guide for a new store through writeCheckGuide, giving it the
 * judging lines and findsStore set to false.
 */
import { writeCheckGuide } from './writeCheckGuide';

export const GUIDE_NSO_QAQC = writeCheckGuide({
  tile: 'NSO QAQC',
  des_1: 'Bạn đi qua những việc phải xong trước khi một cửa hàng mới khai trương.',
  pictures: 'nso_qaqc',
  judging: [
    {
      text: 'Chạm từng việc cửa hàng đã làm xong.',
      remark: 'Việc chưa có trong bảng thì bạn ghi thêm ở mục "Bổ sung".',
    },
  ],
  findsStore: false,
});
