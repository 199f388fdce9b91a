/*
 * Explains how a broken device is reported, repaired and confirmed. The topics follow a request
 * through the people who handle it: the store reports it, a department receives and completes it,
 * and the result is then confirmed and rated. Cancelling, editing and filtering stand beside that
 * path. Shared instructions at the top carry full picture names, so that topics with different
 * folders can use them.
 */
import { writeGuide } from './writeGuide';

/**
 * Used by the reporting topic, where the picture belongs, and by the filter topic, which has a
 * folder of its own.
 */
const openFromHome = {
  text: 'Ở trang chủ, chạm "Xem thêm", rồi chạm "Bảo trì".',
  picture: 'create/step_11',
};
/**
 * The topic on following a request repeats these words as a plain string, so a change of wording
 * has to be made in both places.
 */
const openTicket = { text: 'Trong danh sách, chạm yêu cầu.', picture: 'detail/step_11' };
/**
 * The digits follow the place in the 'detail' topic: step 2, instruction 2, which is where the
 * three dots are explained.
 */
const openActions = { text: 'Chạm nút ba chấm ở góc trên bên phải.', picture: 'detail/step_22' };

/**
 * Two topics use the folder 'detail': following a request and editing it. In the editing topic,
 * "Chỉnh sửa" is the first instruction of step 2, the place that "Lịch sử" has in the other topic,
 * so it names 'detail/step_31' instead; the other topic ends at step 2 and does not use that name.
 * Editing is possible only until the request is received. In the rating topic "Xác nhận" is tapped
 * twice, first in the menu and again after the photo, while "Từ chối" is the way out if the device
 * is still broken.
 */
export const GUIDE_MAINTENANCE_APP = writeGuide({
  module_name: 'Bảo trì',
  des_1: 'Bạn báo thiết bị hỏng tại cửa hàng và theo dõi việc sửa chữa cho đến khi xong.',
  pictures: 'maintenance',
  sections: [
    {
      title: 'Báo hỏng',
      pictures: 'create',
      steps: [
        [openFromHome, 'Chạm nút bút chì.'],
        [
          'Chọn loại yêu cầu.',
          { text: 'Chụp chỗ hỏng, ghi rõ hỏng gì và chọn độ ưu tiên.', remark: 'Cần ít nhất một ảnh.' },
          { text: 'Chạm "Gửi Yêu cầu".', remark: 'Yêu cầu của bạn đứng đầu danh sách.' },
        ],
      ],
    },
    {
      title: 'Xem yêu cầu đã đến đâu',
      pictures: 'detail',
      steps: [
        ['Trong danh sách, chạm yêu cầu.'],
        [
          {
            text: 'Chạm "Lịch sử" để xem ai đã làm gì.',
            remark: 'Ở "Bình luận", bạn trao đổi với người sửa chữa.',
          },
          {
            text: 'Chạm nút ba chấm để xem những gì bạn có thể làm.',
            remark: 'Mỗi người thấy những việc khác nhau, tuỳ yêu cầu đã đến bước nào.',
          },
        ],
      ],
    },
    {
      title: 'Tiếp nhận yêu cầu của bộ phận mình',
      pictures: 'receive',
      steps: [
        [
          openTicket,
          'Chạm nút ba chấm, rồi chạm "Tiếp nhận".',
          {
            text: 'Chọn thời gian dự kiến thực hiện, rồi chạm "Tiếp nhận".',
            remark: 'Nếu nhà thầu làm, bạn chọn nhà thầu.',
          },
        ],
      ],
    },
    {
      title: 'Báo đã sửa xong',
      pictures: 'complete',
      steps: [
        [openTicket, 'Chạm nút ba chấm, rồi chạm "Hoàn Thành".'],
        ['Chụp kết quả, rồi chạm "Xác nhận".'],
      ],
    },
    {
      title: 'Huỷ yêu cầu',
      pictures: 'cancel',
      steps: [
        [
          openTicket,
          {
            text: 'Chạm nút ba chấm, rồi chạm "Huỷ Yêu cầu".',
            remark: 'Chỉ người được cấp quyền thấy "Huỷ Yêu cầu". Nếu không thấy, bạn nhờ quản lý.',
          },
        ],
        ['Ghi lý do, rồi chạm "Xác nhận".'],
      ],
    },
    {
      title: 'Xác nhận và đánh giá',
      pictures: 'rate',
      steps: [
        [
          openTicket,
          {
            text: 'Chạm nút ba chấm, rồi chạm "Xác nhận".',
            remark: 'Nếu vẫn còn hỏng, chạm "Từ chối" và ghi lý do.',
          },
        ],
        ['Chụp kết quả, rồi chạm "Xác nhận".', 'Chọn số sao, ghi nhận xét, rồi chạm "Gửi đánh giá".'],
      ],
    },
    {
      title: 'Sửa yêu cầu',
      pictures: 'detail',
      steps: [
        [openTicket, openActions],
        [
          {
            text: 'Chạm "Chỉnh sửa", thay đổi, rồi chạm "Chỉnh sửa" lần nữa để lưu.',
            remark: 'Bạn chỉ sửa được khi yêu cầu chưa được tiếp nhận.',
            picture: 'detail/step_31',
          },
        ],
      ],
    },
    {
      title: 'Lọc danh sách',
      pictures: 'filter',
      steps: [
        [openFromHome],
        ['Chạm nút lọc cạnh ô tìm kiếm.'],
        ['Chọn bộ phận, cửa hàng hoặc ngày gửi, rồi chạm "Lọc dữ liệu".'],
      ],
    },
  ],
});
