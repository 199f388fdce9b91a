import { pictureAddress } from '../../pictureAddress';
import type { FaqItem } from '../FaqItem';

export const requests: FaqItem = {
  name: 'Yêu cầu của cửa hàng',
  questions: [
    {
      name: 'Thiết bị trong cửa hàng bị hỏng, báo bảo trì ở đâu?',
      detail: `<ol>
        <li>Ở trang chủ, chạm <b>Xem thêm</b>, rồi mở <b>Bảo trì</b> và chạm nút bút chì.</li>
        <li>Chọn loại yêu cầu, chụp chỗ hỏng và ghi rõ hỏng gì.</li>
        <li>Chạm <b>Gửi Yêu cầu</b>.</li>
      </ol>`,
      images: [{ url: pictureAddress('maintenance/create/step_22'), des: 'Chụp rõ chỗ hỏng' }],
    },
    {
      name: 'Thợ báo đã sửa xong, nhưng thiết bị vẫn hỏng',
      detail: `<ol>
        <li>Trong <b>Bảo trì</b>, mở yêu cầu và chạm nút ba chấm ở góc trên bên phải.</li>
        <li>Chạm <b>Từ chối</b>, ghi rõ còn hỏng gì, rồi chạm <b>Xác nhận</b>.</li>
      </ol>
      <p>Yêu cầu quay lại người sửa chữa. Người đã gửi yêu cầu và quản lý mới thấy hai nút <b>Từ chối</b> và <b>Xác nhận</b>.</p>`,
    },
    {
      name: 'Hàng giao về bị thiếu hoặc hỏng, báo cho kho thế nào?',
      detail: `<ol>
        <li>Ở trang chủ, chạm <b>Xem thêm</b>, rồi mở <b>Kho TLQ</b> và chạm nút bút chì.</li>
        <li>Chụp ảnh, ghi rõ thiếu gì hoặc hỏng gì, và chọn loại yêu cầu.</li>
        <li>Chạm <b>Gửi Yêu cầu</b>.</li>
      </ol>`,
      images: [
        { url: pictureAddress('guide_ware_house/create/step_31'), des: 'Có ảnh thì kho xử lý nhanh hơn' },
      ],
    },
    {
      name: 'Báo sản phẩm hết hàng ở đâu?',
      detail: `<ol>
        <li>Ở trang chủ, chạm <b>Xem thêm</b>, rồi mở <b>Report OOS</b> và chạm nút bút chì.</li>
        <li>Chạm dấu cộng cạnh "Sản phẩm". Nhập hoặc quét mã, chọn đơn vị, ghi mô tả, rồi chạm <b>Thêm sản phẩm</b>.</li>
        <li>Điền phần còn lại và chạm <b>Gửi Yêu cầu</b>.</li>
      </ol>
      <p>Một yêu cầu có thể gồm nhiều sản phẩm.</p>`,
    },
    {
      name: 'Hotline gửi hàng về, cửa hàng cần làm gì?',
      questions: [
        {
          name: 'Xác nhận số lượng',
          detail: `<ol>
            <li>Trong <b>Store Support Hotline</b>, chạm <b>Đã Kiểm Tra</b> và mở yêu cầu.</li>
            <li>Nhập số lượng cửa hàng nhận ở từng sản phẩm, rồi chạm <b>Xác nhận</b>.</li>
          </ol>
          <p>Số lượng từ 1 đến số ở "Buyer xác nhận". Nếu số đó là 0, bạn cũng nhập 0.</p>`,
          images: [
            {
              url: pictureAddress('guide_store_suport_hotline/products/step_21'),
              des: 'Nhập vào ô "Store xác nhận"',
            },
          ],
        },
        {
          name: 'Chụp ảnh hàng đã nhận',
          detail: `<p>Mở yêu cầu, chạm khung máy ảnh dưới danh sách sản phẩm, chụp hàng rồi chạm <b>Lưu</b>.</p>
          <p>Mỗi lần lưu được nhiều nhất 5 ảnh. Hàng về thêm thì bạn chụp và lưu thêm.</p>`,
        },
      ],
    },
    {
      name: 'Mã ITRF lấy ở đâu?',
      detail: `<p>Yêu cầu về phiếu chuyển hàng cần mã này: 8 chữ số, in sau chữ ITRF trên phiếu. Bạn nhập 8 số đó, hoặc chạm <b>Quét mã</b> và đưa mã trên phiếu vào khung.</p>`,
    },
    {
      name: 'Làm sao biết yêu cầu đã được xử lý đến đâu?',
      detail: `<p>Mỗi yêu cầu trong danh sách có ghi trạng thái. Chạm vào để xem ai đã tiếp nhận, dự kiến làm khi nào và kết quả ra sao.</p>
      <p>Bạn cũng nhận được thông báo khi yêu cầu được tiếp nhận hoặc xử lý xong.</p>`,
    },
    {
      name: 'Tôi muốn sửa hoặc huỷ yêu cầu đã gửi',
      detail: `<ol>
        <li>Mở yêu cầu và chạm nút ba chấm ở góc trên bên phải.</li>
        <li>Chạm <b>Chỉnh sửa</b> hoặc <b>Huỷ Yêu cầu</b>.</li>
      </ol>
      <p>Chỉ người được cấp quyền thấy <b>Huỷ Yêu cầu</b>. Nếu không thấy, bạn nhờ quản lý.</p>
      <p>Khi yêu cầu đã được tiếp nhận, cửa hàng không sửa hay huỷ được nữa.</p>`,
      images: [
        {
          url: pictureAddress('guide_ware_house/cancel/step_32'),
          des: 'Những gì bạn có thể làm với yêu cầu',
        },
      ],
    },
    {
      name: 'Mất mạng khi đang gửi, yêu cầu có bị gửi hai lần không?',
      detail: `<p>Không. Nếu chưa biết yêu cầu đã đến nơi hay chưa, ứng dụng tự kiểm tra trước khi gửi lại.</p>
      <p>Bạn đừng rời trang: những gì đã nhập vẫn còn. Khi có mạng, chạm <b>Gửi Yêu cầu</b> lần nữa.</p>`,
    },
  ],
};
