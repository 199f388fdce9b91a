import type { FaqItem } from '../FaqItem';

export const trainingProgramme: FaqItem = {
  name: 'Đăng ký khoá học và lộ trình đào tạo',
  questions: [
    {
      name: 'Đăng ký một lớp học ở đâu?',
      detail: `<ol>
        <li>Ở trang chủ, chạm <b>Xem thêm</b>, rồi <b>Đăng ký khoá học</b>.</li>
        <li>Chạm <b>Tôi là người đăng ký</b>.</li>
        <li>Chạm <b>Danh sách lớp đang mở</b> của môn bạn cần học.</li>
        <li>Chạm <b>Đăng ký</b> ở lớp phù hợp, rồi chạm <b>Xác nhận</b>.</li>
      </ol>`,
    },
    {
      name: 'Đăng ký của tôi đã được duyệt chưa?',
      detail: `<p>Trong <b>Chưa đào tạo</b>, chạm <b>Tình trạng đăng ký</b>. Dấu tích <b>Approved by Supervisor</b> nghĩa là quản lý đã duyệt, <b>Approved by Training</b> nghĩa là phòng đào tạo đã duyệt.</p>
      <p>Khi cả hai đã duyệt, đăng ký không còn trong danh sách này. Bạn xem lớp trong <b>Xem lịch học</b>.</p>`,
    },
    {
      name: 'Xem lịch học của tôi ở đâu?',
      detail: `<p>Trong <b>Đăng ký khoá học</b>, chạm <b>Xem lịch học</b> và chọn tháng. Chạm một lớp để xem giờ học, phòng học và giảng viên.</p>`,
    },
    {
      name: 'Môn tôi vừa đăng ký biến mất khỏi danh sách lớp',
      detail: `<p>Danh sách lớp chỉ có những môn bạn chưa đăng ký. Môn vừa đăng ký nằm trong <b>Tình trạng đăng ký</b>. Nếu đăng ký bị từ chối, môn đó trở lại danh sách lớp để bạn chọn lớp khác.</p>`,
    },
    {
      name: 'Bị mất mạng khi đang đăng ký',
      detail: `<p>Khi có mạng, bạn cứ chạm <b>Xác nhận</b> lại: ứng dụng hỏi lại hệ thống trước, nên bạn không bị đăng ký hai lần.</p>`,
    },
    {
      name: 'Xem điểm và kết quả học ở đâu?',
      detail: `<p>Ở trang chủ, chạm <b>Xem thêm</b>, <b>Lộ trình đào tạo</b>, rồi <b>Lộ trình học tập</b>. Chọn chương trình và môn học để xem điểm, kết quả và những lần thi trước.</p>
      <p>Nếu chưa thấy điểm, giảng viên chưa chấm xong.</p>`,
    },
  ],
};
