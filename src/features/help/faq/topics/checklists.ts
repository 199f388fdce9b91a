import { pictureAddress } from '../../pictureAddress';
import type { FaqItem } from '../FaqItem';

export const checklists: FaqItem = {
  name: 'Kiểm tra cửa hàng (QAQC)',
  questions: [
    {
      name: 'Đang kiểm tra mà phải dừng thì có mất những gì đã ghi không?',
      detail: `<p>Không. Mỗi dấu chọn, điểm và ghi chú được giữ lại ngay trên điện thoại, kể cả khi ứng dụng bị tắt.</p>
      <ol>
        <li>Mở lại tính năng trong cùng ngày, khi ứng dụng vẫn đang chọn cửa hàng đó.</li>
        <li>Chạm nút bút chì, rồi chạm <b>Tiếp tục</b>.</li>
      </ol>
      <p>Kiểm tra buổi tối thì bạn làm tiếp được đến 4 giờ sáng. Sau đó, lượt kiểm tra làm dở phải bắt đầu lại từ đầu.</p>`,
    },
    {
      name: 'Cửa hàng không có mạng thì kiểm tra thế nào?',
      detail: `<p>Bạn cần có mạng khi chạm <b>Bắt đầu</b> và khi gửi kết quả. Ở giữa thì không cần.</p>
      <p>Nếu không gửi được, mọi thứ vẫn còn nguyên, hôm sau cũng vậy. Khi có mạng, mở lại tính năng và chạm <b>Gửi kết quả</b> trên thẻ của lượt kiểm tra đó, ở đâu cũng được.</p>`,
    },
    {
      name: 'Tôi có thể làm tiếp trên một máy khác không?',
      detail: `<p>Không. Những gì bạn ghi chỉ nằm trên máy đó cho đến khi bạn gửi kết quả.</p>
      <p>Nếu bạn đã gửi kết quả từ máy khác, ứng dụng sẽ báo khi bạn mở lại lượt kiểm tra làm dở. Bạn vẫn có thể gửi nó thành một lượt mới.</p>`,
    },
    {
      name: 'Gửi kết quả thì mất mạng. Gửi lại có bị trùng không?',
      detail: `<p>Không. Trước khi gửi lại, ứng dụng hỏi hệ thống đã nhận kết quả chưa. Nếu đã nhận, ứng dụng báo "QAQC Thành công" và không gửi thêm lần nào nữa.</p>`,
    },
    {
      name: 'Vì sao tôi không thấy nút bút chì để bắt đầu?',
      detail: `<p>Nút này chỉ hiện với người được giao kiểm tra. Những người khác chỉ xem được kết quả.</p>
      <p>Nếu bạn vừa được giao việc, hãy kéo danh sách xuống để tải lại.</p>`,
    },
    {
      name: 'Ứng dụng hiện sai cửa hàng cần kiểm tra',
      detail: `<p>Khi đang đứng tại cửa hàng, chạm nút bút chì, rồi chạm <b>Cập nhật cửa hàng</b>.</p>
      <p>Với ASP QAQC và NSO QAQC, bạn đổi cửa hàng ở trang chủ: chạm <b>CẬP NHẬT</b>.</p>`,
      images: [
        {
          url: pictureAddress('qaqc/check/step_22'),
          des: 'Xem địa chỉ trước khi bắt đầu, và cập nhật nếu sai',
        },
      ],
    },
    {
      name: 'Một tiêu chí không áp dụng cho cửa hàng thì làm sao?',
      detail: `<p>Tắt công tắc bên phải tiêu chí đó. Tiêu chí đã tắt không bị tính là chưa đạt.</p>`,
      images: [{ url: pictureAddress('qaqc/check/step_32'), des: 'Tắt tiêu chí không áp dụng' }],
    },
  ],
};
