import { writeGuide } from './writeGuide';

const openFromHome = {
  text: 'Ở trang chủ, chạm "Xem thêm", rồi chạm "Store Support Hotline".',
  remark: 'Các yêu cầu khác, như "Report OOS", cũng gửi và theo dõi theo cách này.',
  picture: 'create/step_11',
};

export const GUIDE_STORE_HOTLINE = writeGuide({
  module_name: 'Store Support Hotline',
  des_1: 'Bạn gửi yêu cầu khi cửa hàng cần hỗ trợ và theo dõi cho đến khi được giải quyết.',
  pictures: 'guide_store_suport_hotline',
  sections: [
    {
      title: 'Gửi yêu cầu',
      pictures: 'create',
      steps: [
        [openFromHome],
        ['Chạm nút bút chì để soạn yêu cầu.'],
        [
          {
            text: 'Ghi rõ cửa hàng cần hỗ trợ gì, và chọn loại yêu cầu.',
            remark: 'Bạn có thể gửi kèm hình.',
          },
          { text: 'Chạm "Gửi Yêu cầu".', remark: 'Yêu cầu của bạn đứng đầu danh sách.' },
        ],
      ],
    },
    {
      title: 'Xử lý yêu cầu',
      pictures: 'action',
      steps: [
        ['Trong danh sách, chạm yêu cầu cần xử lý.'],
        [
          {
            text: 'Chạm nút ba chấm để xem những gì bạn có thể làm.',
            remark: 'Mỗi người thấy những việc khác nhau, tuỳ yêu cầu đã đến bước nào.',
          },
        ],
        [
          'Để tiếp nhận, chạm "Tiếp nhận".',
          {
            text: 'Chọn thời gian dự kiến thực hiện, rồi chạm "Tiếp nhận".',
            remark: 'Cửa hàng nhận được thông báo.',
          },
        ],
        ['Khi đã làm xong, chạm "Hoàn Thành".', 'Thêm hình kết quả và chi phí nếu có, rồi chạm "Xác nhận".'],
        [{ text: 'Để huỷ, chạm "Huỷ Yêu cầu".', remark: 'Chỉ huỷ được khi chưa ai tiếp nhận.' }],
        ['Để đánh giá, chạm "Đánh giá".', 'Chọn số sao, ghi nhận xét và gửi.'],
        [
          { text: 'Để sửa, chạm "Chỉnh sửa".', picture: 'edit/step_11' },
          {
            text: 'Đổi loại yêu cầu, độ ưu tiên hoặc ghi chú, rồi chạm "Xác nhận".',
            remark: 'Với yêu cầu đã tiếp nhận, người xử lý đổi được thời gian dự kiến.',
            picture: 'edit/step_12',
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
        ['Chọn loại yêu cầu, cửa hàng hoặc ngày gửi, rồi chạm "Lọc dữ liệu".'],
      ],
    },
  ],
});
