import { pictureAddress } from '../../pictureAddress';
import type { FaqItem } from '../FaqItem';

export const storeDay: FaqItem = {
  name: 'Công việc trong ngày (Store Execution, Check List)',
  questions: [
    {
      name: 'Chụp ảnh cho một chương trình (Store Execution) thế nào?',
      detail: `<ol>
        <li>Ở trang chủ, chạm <b>Xem thêm</b>, rồi <b>Store Execution</b>, và chạm chương trình.</li>
        <li>Trưng bày theo <b>Hình mẫu</b>, chạm <b>Thêm hình</b> và chụp lại. Mỗi việc nhận tối đa 5 ảnh.</li>
        <li>Chạm <b>Hoàn thành</b> ở từng việc. Ảnh đã tải lên mà chưa chạm <b>Hoàn thành</b> thì chưa được tính.</li>
      </ol>`,
    },
    {
      name: 'Ảnh công việc chưa tải lên được thì làm sao?',
      detail: `<p>Ảnh đó vẫn nằm trong công việc, với chữ <b>Thử lại</b>. Khi có mạng, chạm vào ảnh để tải lại, hoặc xoá ảnh đi.</p>
      <p>Nút <b>Hoàn thành</b> chỉ dùng được khi mọi ảnh đã tải lên.</p>`,
    },
    {
      name: 'Tôi xem ngày khác rồi quay lại thì ảnh và ghi chú có mất không?',
      detail: `<p>Không. Ảnh và ghi chú chưa gửi được giữ lại cho đến khi bạn rời trang <b>Danh sách công việc</b> hoặc <b>Chi tiết Campaign</b>.</p>
      <p>Trước khi rời trang, bạn hãy chạm <b>Hoàn thành</b>. Nếu bạn quên, ứng dụng sẽ hỏi lại.</p>`,
    },
    {
      name: 'Vì sao tôi không mở được một công việc trong Check List?',
      detail: `<p>Bạn chỉ mở và hoàn thành được công việc của hôm nay. Với ngày khác, bạn xem được việc nào đã xong: việc đó có dấu tròn màu xanh.</p>`,
    },
    {
      name: 'Ứng dụng báo công việc "đã được hoàn thành trước đó"',
      detail: `<p>Công việc đã được gửi từ trước, thường là bởi một đồng nghiệp. Danh sách tự cập nhật, và bạn không cần làm gì thêm.</p>`,
    },
    {
      name: 'Vi phạm không rõ do ai thì ghi nhận thế nào?',
      detail: `<p>Bạn bỏ trống <b>Nhân viên</b> và chọn <b>Khu vực</b> nơi có vi phạm.</p>`,
      images: [
        { url: pictureAddress('violations/report/step_22'), des: 'Chọn nhân viên, hoặc chọn khu vực' },
      ],
    },
    {
      name: 'Khách đã về nhưng tôi quên "Check out"',
      detail: `<p>Mở tên khách trong mục <b>Đã vào</b>, rồi chạm <b>Check out</b>. Giờ ra về được ghi là lúc bạn chạm, không sửa lại được.</p>`,
      images: [{ url: pictureAddress('visitors/leave/step_12'), des: 'Nút "Check out" ở cuối trang' }],
    },
    {
      name: 'Đang gửi vi phạm hoặc đăng ký khách thì mất mạng. Gửi lại có bị trùng không?',
      detail: `<p>Không. Trang vẫn giữ những gì bạn đã nhập. Khi bạn chạm <b>Lưu</b> lần nữa, ứng dụng hỏi hệ thống trước, nên không có gì bị ghi hai lần.</p>`,
    },
    {
      name: 'Vì sao tôi không đánh dấu được kệ trong POG?',
      detail: `<p>Kệ có dấu màu xanh lá đã được kiểm tra rồi.</p>
      <p>Nếu ứng dụng báo bạn không phụ trách cửa hàng này, chạm <b>Chọn cửa hàng</b> và chọn lại cửa hàng của bạn.</p>`,
    },
  ],
};
