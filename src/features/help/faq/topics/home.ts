import { pictureAddress } from '../../pictureAddress';
import type { FaqItem } from '../FaqItem';

export const home: FaqItem = {
  name: 'Trang chủ và các tính năng',
  questions: [
    {
      name: 'Tìm một tính năng ở đâu?',
      detail: `<ol>
        <li>Ở trang chủ, chạm <b>Xem thêm</b>.</li>
        <li>Gõ một vài chữ trong tên tính năng. Bạn không cần gõ dấu: "nghi phep" vẫn tìm thấy "Nghỉ phép".</li>
        <li>Chạm tính năng để mở.</li>
      </ol>`,
      images: [{ url: pictureAddress('faq/home/search'), des: 'Gõ một phần của tên, có dấu hoặc không' }],
    },
    {
      name: 'Đưa tính năng hay dùng lên đầu trang chủ thế nào?',
      detail: `<ol>
        <li>Ở trang chủ, chạm <b>Điều chỉnh</b>.</li>
        <li>Chạm một tính năng trong "Danh mục" để thêm, hoặc trong "Đề xuất cho bạn" để bỏ ra.</li>
        <li>Chạm <b>Lưu</b>.</li>
      </ol>
      <p>Khi bạn đăng xuất, phần này trở về như ban đầu.</p>`,
      images: [{ url: pictureAddress('faq/home/favourites'), des: 'Chạm "Lưu" khi đã chọn xong' }],
    },
    {
      name: 'Cách dùng một tính năng xem ở đâu?',
      detail: `<p>Mở tính năng đó, rồi chạm dấu hỏi ở góc trên bên phải. Hướng dẫn chỉ từng bước, kèm ảnh. Một vài tính năng chưa có hướng dẫn.</p>`,
      images: [{ url: pictureAddress('faq/home/guide'), des: 'Dấu hỏi mở hướng dẫn' }],
    },
    {
      name: 'Vì sao tôi không thấy một tính năng?',
      detail: `<p>Mỗi người chỉ thấy những tính năng thuộc công việc của mình.</p>
      <p>Nếu bạn cần thêm một tính năng, hãy nhờ quản lý đề nghị cấp quyền cho bạn.</p>`,
    },
    {
      name: 'Trang chủ hiện bộ câu hỏi lúc tôi đang bận. Tôi trả lời sau được không?',
      detail: `<p>Được. Chạm dấu X để đóng. Khi rảnh, kéo trang chủ xuống: bộ câu hỏi hiện lại, và bạn trả lời tiếp.</p>
      <p>Bạn chỉ gửi được một lần. Sau khi chạm <b>Hoàn thành</b>, bạn thấy số câu đúng và đáp án.</p>`,
    },
    {
      name: 'Tiền thưởng trên trang chủ đã chính xác chưa?',
      detail: `<p>Tiền thưởng của hôm nay và của tháng này là số tạm tính, nên còn có thể thay đổi.</p>`,
    },
  ],
};
