import type { FaqItem } from '../FaqItem';

export const trainingApproval: FaqItem = {
  name: 'Duyệt đăng ký đào tạo',
  questions: [
    {
      name: 'Duyệt đăng ký học của nhân viên ở đâu?',
      detail: `<ol>
        <li>Ở trang chủ, chạm <b>Xem thêm</b>, rồi <b>Đăng ký khoá học</b>.</li>
        <li>Chạm <b>Tôi là người duyệt đăng ký</b>.</li>
        <li>Trong mục <b>Chưa duyệt</b>, chạm <b>Duyệt đăng ký</b> trên thẻ của nhân viên.</li>
        <li>Xem lớp học, rồi chạm <b>Duyệt đăng ký</b> hoặc <b>Từ chối</b>.</li>
      </ol>`,
    },
    {
      name: 'Làm sao để duyệt nhiều người một lần?',
      detail: `<p>Ở cuối danh sách đăng ký, chạm <b>Duyệt nhiều đăng ký</b>. Đánh dấu từng người, hoặc chạm <b>Chọn tất cả</b>, rồi chạm <b>Duyệt đăng ký</b>.</p>
      <p>Muốn từ chối, bạn mở từng đăng ký.</p>`,
    },
    {
      name: 'Ứng dụng báo đăng ký "không còn chờ duyệt"',
      detail: `<p>Một người khác vừa duyệt hoặc từ chối đăng ký đó trước bạn, nên ứng dụng không gửi gì thêm. Để biết kết quả, bạn tìm tên nhân viên trong ô tìm kiếm phía trên danh sách: đăng ký đã duyệt có nhãn <b>ĐÃ DUYỆT</b>, đăng ký bị từ chối không còn ở đó.</p>`,
    },
    {
      name: 'Bị mất mạng khi đang duyệt',
      detail: `<p>Khi có mạng, bạn cứ duyệt lại: ứng dụng hỏi lại hệ thống trước, nên đăng ký không bị duyệt hai lần. Lý do từ chối bạn đã nhập vẫn còn.</p>`,
    },
    {
      name: 'Vì sao tôi không thấy đăng ký của một nhân viên?',
      detail: `<p>Nếu nút lọc ở góc trên đang được tô đậm, danh sách chỉ hiện những đăng ký hợp với bộ lọc. Bạn mở bộ lọc, chạm <b>Thiết lập lại</b>, rồi chạm <b>Áp dụng</b>.</p>`,
    },
  ],
};
