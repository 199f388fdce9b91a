/*
 * Answers questions about goods on transfer to a store, as one FAQ topic. The topic is plain data:
 * each question pairs a title with an answer written in HTML.
 */
import type { FaqItem } from '../FaqItem';

/**
 * The bold words are labels the reader must find on the screen, so a renamed button has to be
 * renamed here too. The last answer sends people with an old slip to the barcode button, because
 * the history covers recent days only.
 */
export const transfers: FaqItem = {
  name: 'Phiếu chuyển hàng (TF)',
  questions: [
    {
      name: 'Hàng sắp về cửa hàng xem ở đâu?',
      detail: `<ol>
        <li>Ở trang chủ, chạm <b>Xem thêm</b>, rồi chạm <b>TF tracking</b>.</li>
        <li>Mục <b>Đang đến</b> có các phiếu đang trên đường về.</li>
        <li>Chạm một phiếu để xem sản phẩm và các bước đã qua.</li>
      </ol>`,
    },
    {
      name: 'Làm sao biết sản phẩm khách hỏi có đang được chuyển về không?',
      detail: `<ol>
        <li>Trong <b>TF tracking</b>, chạm nút mã vạch ở góc trên bên phải.</li>
        <li>Quét sản phẩm, hoặc chạm ô tìm kiếm và nhập tên.</li>
        <li>Bạn thấy các phiếu của cửa hàng có sản phẩm đó.</li>
      </ol>`,
    },
    {
      name: 'Vì sao tôi không thấy phiếu cũ?',
      detail: `<p>Mục <b>Lịch sử</b> chỉ có phiếu của những ngày gần đây. Nếu biết mã phiếu, bạn chạm nút mã vạch rồi quét hoặc nhập mã để mở.</p>`,
    },
  ],
};
