import type { FaqItem } from '../FaqItem';

export const products: FaqItem = {
  name: 'Sản phẩm, hàng cận date và voucher',
  questions: [
    {
      name: 'Ứng dụng báo "Không có sản phẩm tại cửa hàng"',
      detail: `<p>Cửa hàng của bạn không còn sản phẩm này. Chạm <b>Kiểm tra</b> để xem trong toàn hệ thống.</p>
      <p>Muốn biết cửa hàng nào gần đây còn hàng, ở trang chủ bạn chạm <b>Xem thêm</b>, rồi <b>Tìm tồn kho lân cận</b>.</p>`,
    },
    {
      name: '"Tồn kho AX" và "Tồn kho CH" khác nhau thế nào?',
      detail: `<ul>
        <li><b>Tồn kho AX</b>: số lượng trên hệ thống.</li>
        <li><b>Tồn kho CH</b>: số lượng đang có tại cửa hàng của bạn.</li>
      </ul>`,
    },
    {
      name: 'Vì sao vị trí sản phẩm ghi "Không xác định"?',
      detail: `<p>Sản phẩm chưa có chỗ trên sơ đồ kệ của cửa hàng. Điều này cũng xảy ra khi bạn xem một sản phẩm mà cửa hàng không có.</p>`,
    },
    {
      name: 'Khách cần nhiều sản phẩm, cửa hàng nào còn đủ?',
      detail: `<ol>
        <li>Ở trang chủ, chạm <b>Xem thêm</b>, rồi <b>Tìm tồn kho lân cận</b>.</li>
        <li>Thêm từng sản phẩm, chọn đơn vị và số lượng.</li>
        <li>Chạm <b>Tìm kiếm cửa hàng gần nhất</b>.</li>
      </ol>
      <p>Nếu không có cửa hàng nào, bạn thử giảm số lượng hoặc tìm riêng từng sản phẩm.</p>`,
    },
    {
      name: 'Tôi ghi sai hàng cận date thì sửa thế nào?',
      detail: `<p>Trong <b>Hàng cận date</b>, mở <b>Danh sách đã quét</b>, chạm dòng cần sửa, nhập số lượng đúng rồi chạm <b>Cập nhật</b>.</p>
      <p>Bạn chỉ sửa được số lượng, và chỉ với những gì đã ghi trong tháng này.</p>`,
    },
    {
      name: 'Mất mạng khi kích hoạt voucher thì sao?',
      detail: `<p>Ứng dụng sẽ báo là chưa rõ voucher đã được kích hoạt hay chưa. Bạn đừng kích hoạt lại ngay: hãy kiểm tra voucher của khách trước.</p>`,
    },
  ],
};
