import { pictureAddress } from '../../pictureAddress';
import type { FaqItem } from '../FaqItem';

export const trainingAttendance: FaqItem = {
  name: 'Điểm danh khoá học',
  questions: [
    {
      name: 'Vì sao tôi không thấy lớp học hôm nay?',
      detail: `<p>Danh sách chỉ có những lớp gần chỗ bạn đứng. Khi đã đến nơi học, bật định vị, rồi kéo danh sách xuống để tải lại.</p>
      <p>Vẫn không thấy? Có thể đăng ký của bạn chưa được duyệt. Trong <b>Đăng ký khoá học</b>, bạn xem <b>Tình trạng đăng ký</b>.</p>`,
    },
    {
      name: 'Mất mạng khi đang check in. Tôi đã được điểm danh chưa?',
      detail: `<p>Khi có mạng, mở lại lớp học. Nếu nút ghi <b>CHECK OUT</b>, bạn đã được điểm danh. Nếu vẫn là <b>CHECK IN</b>, cứ chạm lại: ứng dụng hỏi hệ thống trước, nên bạn không bị điểm danh hai lần.</p>`,
      images: [
        { url: pictureAddress('diem_danh_dao_tao/check_in/step_31'), des: 'Nút điểm danh của lớp học' },
      ],
    },
    {
      name: 'Tôi quên check out thì sao?',
      detail: `<p>Bạn phải ở nơi học để check out. Nếu đã về, hãy báo giảng viên hoặc phòng đào tạo.</p>`,
    },
    {
      name: 'Làm sao để đánh giá lớp học sau khi về?',
      detail: `<p>Ở trang <b>Khóa học hôm nay</b>, chạm nút hai mũi tên để mở <b>Tất cả khóa học</b>, rồi chạm <b>ĐÁNH GIÁ</b> trên thẻ của lớp. Nếu nút ghi <b>XEM ĐÁNH GIÁ</b> thì đã hết thời gian đánh giá.</p>`,
    },
  ],
};
