/*
 * Answers questions about confirming staff shifts and about checking in when visiting a store. It
 * is one topic of nested data, in which an entry has either an answer of its own or a further list
 * of questions. Answers are HTML, and some bring pictures whose addresses are built by
 * pictureAddress when the module loads.
 */
import { pictureAddress } from '../../pictureAddress';
import type { FaqItem } from '../FaqItem';

/**
 * "Tôi không check in được" is the entry without a detail: it branches into three narrower
 * questions, and each of those has its answer. Picture names leave out the base address and the
 * extension, so 'faq/visits/answer' becomes GUIDE_PICTURES_URL, then /faq/visits/answer.jpg. The
 * name 'history_work/check/step_21' lies in the folders that GUIDE_HISTORY_WORK uses, so moving
 * that guide's pictures affects this topic as well. In the first answer "Xác nhận" and "Xác Nhận"
 * are two separate taps, one before the reason is typed and one after it.
 */
export const visits: FaqItem = {
  name: 'Duyệt ca và ghé cửa hàng',
  questions: [
    {
      name: 'Xác nhận ca làm của nhân viên ở đâu?',
      detail: `<ol>
        <li>Ở trang chủ, chạm <b>Xem thêm</b>, rồi <b>Quản lý giờ làm</b>.</li>
        <li>Chạm một ngày được đánh dấu.</li>
        <li>Ở ca cần duyệt, chạm <b>Xác nhận</b>, nhập lý do, rồi chạm <b>Xác Nhận</b>.</li>
      </ol>
      <p>Nếu lý do của nhân viên không đúng, bạn không xác nhận: ca đó giữ nguyên và không được tính công.</p>`,
      images: [
        {
          url: pictureAddress('guide_manager_work_time/manager/step_21'),
          des: 'Mỗi chấm màu là một tình trạng của các ca trong ngày',
        },
      ],
    },
    {
      name: 'Tôi không thấy ca của một nhân viên trên lịch',
      detail: `<p>Lúc mới mở, lịch chỉ đánh dấu những ngày có ca chờ xác nhận. Chạm nút lọc, bỏ chọn <b>Ca yêu cầu cần duyệt</b>, rồi chạm <b>Áp dụng bộ lọc</b>.</p>
      <p>Ở bộ lọc bạn cũng có thể chọn một nhân viên, một cửa hàng hoặc một trạng thái.</p>`,
    },
    {
      name: 'Làm sao để check in khi ghé cửa hàng?',
      detail: `<ol>
        <li>Ở trang chủ, chạm <b>Xem thêm</b>, rồi <b>Lịch sử làm việc</b>.</li>
        <li>Khi đã đến cửa hàng, chạm <b>Check in</b>.</li>
        <li>Khi rời cửa hàng, chạm <b>Check out</b>.</li>
      </ol>`,
      images: [
        { url: pictureAddress('history_work/check/step_21'), des: 'Tên cửa hàng ở phía trên phải đúng' },
      ],
    },
    {
      name: 'Tôi không check in được',
      questions: [
        {
          name: 'Không có nút "Check in"',
          detail: `<p>Nút chỉ có ở ngày hôm nay: chạm nút lịch, rồi <b>Đến ngày hôm nay</b>. Nếu phía trên ghi "Chưa tìm được cửa hàng quanh bạn", hãy kiểm tra mạng và định vị, đứng gần cửa hàng, rồi chạm <b>Thử lại</b>.</p>`,
        },
        {
          name: 'Tên cửa hàng không đúng',
          detail: `<p>Chạm nút vị trí ở phía trên để tìm lại cửa hàng nơi bạn đang đứng. Ở nơi có nhiều cửa hàng gần nhau, ứng dụng hỏi bạn đang ở cửa hàng nào.</p>`,
        },
        {
          name: 'Ứng dụng báo không tìm thấy cửa hàng',
          detail: `<p>Bạn đang ở quá xa cửa hàng, hoặc định vị chưa chính xác. Hãy bật định vị, đứng gần cửa ra vào, rồi mở lại <b>Lịch sử làm việc</b>.</p>
          <p>Muốn xem lại những ngày đã qua, bạn cũng cần đứng gần một cửa hàng.</p>`,
        },
      ],
    },
    {
      name: 'Cửa hàng xác nhận lượt ghé của DSKV thế nào?',
      detail: `<ol>
        <li>Ở trang chủ, chạm <b>Xem thêm</b>, rồi <b>Xác nhận DSKV</b>.</li>
        <li>Vuốt thẻ của người đó sang trái.</li>
        <li>Chạm dấu tích để xác nhận, hoặc dấu X để từ chối và ghi lý do.</li>
      </ol>
      <p>Để xem một ngày khác, chạm nút lịch ở phía trên.</p>`,
      images: [{ url: pictureAddress('faq/visits/answer'), des: 'Hai nút trả lời nằm bên phải thẻ' }],
    },
  ],
};
