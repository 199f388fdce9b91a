import { pictureAddress } from '../../pictureAddress';
import type { FaqItem } from '../FaqItem';

export const siteSelection: FaqItem = {
  name: 'Mặt bằng và cửa hàng đối thủ',
  questions: [
    {
      name: 'Khi nào mặt bằng có nút "Publish"?',
      detail: `<p>Khi mặt bằng đạt <b>Qualified</b> và chưa được publish. Điểm thay đổi ngay sau khi bạn lưu đánh giá.</p>`,
      images: [{ url: pictureAddress('site_selection/judge/step_31'), des: 'Mặt bằng có thể publish' }],
    },
    {
      name: 'Vì sao tôi không sửa được mặt bằng?',
      detail: `<p>Mặt bằng đã publish thì không sửa được nữa. Bạn vẫn xem và đánh giá được.</p>`,
    },
    {
      name: 'Tôi thay ảnh của mặt bằng đã lưu được không?',
      detail: `<p>Không. Khi sửa, bạn đổi được thông tin và vị trí, còn ảnh thì giữ nguyên.</p>`,
    },
    {
      name: 'Hai người cùng đánh giá một mặt bằng thì sao?',
      detail: `<p>Điểm của cả hai đều được giữ. Ứng dụng chỉ thay những mục mà bạn đã sửa.</p>`,
    },
    {
      name: 'Làm sao biết mặt bằng đang chờ ai duyệt?',
      detail: `<p>Chạm nút lọc cạnh ô tìm kiếm, chọn một bước, ví dụ <b>Finance</b>, rồi chạm <b>Áp dụng</b>. Danh sách chỉ còn những mặt bằng ở bước đó. Kéo danh sách xuống để bỏ lọc.</p><p>Khi bạn chạm <b>Approve</b> hoặc <b>Reject</b>, ứng dụng cũng cho biết mặt bằng đang ở bước nào.</p>`,
    },
    {
      name: 'Đang gửi cửa hàng đối thủ thì mất mạng. Gửi lại có bị trùng không?',
      detail: `<p>Không. Trang vẫn giữ thông tin và ảnh của bạn. Khi bạn gửi lại, ứng dụng hỏi hệ thống trước, nên cửa hàng chỉ được ghi một lần.</p>`,
    },
  ],
};
