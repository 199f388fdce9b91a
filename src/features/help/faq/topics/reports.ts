import { pictureAddress } from '../../pictureAddress';
import type { FaqItem } from '../FaqItem';

export const reports: FaqItem = {
  name: 'Báo cáo và doanh số',
  questions: [
    {
      name: 'Vì sao tôi không thấy mục "Báo cáo" hoặc "Thông tin CH"?',
      detail: `<p>Hai mục này chỉ hiện với người được cấp quyền xem. Nếu công việc của bạn cần đến, hãy nhờ quản lý đề nghị cấp quyền.</p>`,
    },
    {
      name: 'Làm sao xem doanh số của cửa hàng khác?',
      detail: `<ol>
        <li>Ở trang chủ, chạm <b>Xem thêm</b>, rồi chạm <b>Thông tin CH</b>.</li>
        <li>Chạm <b>Nhập mã cửa hàng</b> và nhập một phần của mã.</li>
        <li>Chạm cửa hàng cần xem.</li>
      </ol>`,
    },
    {
      name: 'Tôi tìm báo cáo nhưng không thấy',
      detail: `<ol>
        <li>Nhập ít chữ hơn, ví dụ <b>doanh thu</b>, rồi chạm nút tìm trên bàn phím.</li>
        <li>Xoá chữ trong ô tìm kiếm để xem lại tất cả báo cáo của bạn.</li>
      </ol>
      <p>Báo cáo bạn chưa được cấp quyền sẽ không có trong danh sách.</p>`,
    },
    {
      name: 'Trang báo cáo báo lỗi hoặc không mở được',
      detail: `<p>Nếu thấy <b>Lỗi kết nối</b>, bạn kiểm tra mạng rồi chạm <b>Thử lại</b>.</p>
      <p>Nếu trang báo phiên làm việc đã hết hạn, bạn đăng xuất, đăng nhập lại rồi mở lại báo cáo.</p>`,
    },
    {
      name: 'Làm sao lưu hoặc gửi bảng doanh số của cửa hàng?',
      detail: `<p>Trong <b>Thông tin CH</b>, chạm liên kết PDF trên trang. Tệp mở bên ngoài ứng dụng, và bạn lưu hoặc gửi nó từ đó.</p>`,
    },
    {
      name: 'Tôi cần một báo cáo chưa có thì làm sao?',
      detail: `<ol>
        <li>Ở trang chủ, chạm <b>Xem thêm</b>, rồi chạm <b>BI Request</b>.</li>
        <li>Chạm <b>Gửi yêu cầu</b>, nhập tiêu đề và nội dung, rồi gửi.</li>
      </ol>
      <p>Ghi rõ bạn cần số liệu gì, của thời gian nào, và dùng để làm gì. Nhóm BI sẽ làm nhanh hơn.</p>`,
      images: [{ url: pictureAddress('bi_request/send/step_22'), des: 'Nội dung của yêu cầu' }],
    },
    {
      name: 'Yêu cầu báo cáo của tôi đang ở bước nào?',
      detail: `<p>Trong <b>BI Request</b>, chạm yêu cầu của bạn. <b>Tình trạng hiện tại</b> cho thấy từng bước và ngày của bước đó. Yêu cầu đã gửi không sửa được: nếu cần thêm, bạn gửi một yêu cầu mới.</p>`,
    },
  ],
};
