import type { FaqItem } from '../FaqItem';

export const totes: FaqItem = {
  name: 'Quét tote',
  questions: [
    {
      name: 'Mất mạng hoặc ứng dụng bị tắt khi đang quét thì sao?',
      detail: `<p>Mã đã quét không mất. Bạn mở lại <b>Quét nhà kho</b> hoặc <b>Scan tote</b>, chọn đúng chiều nhập hay xuất, rồi quét tiếp.</p>
      <p>Khi có mạng, chạm <b>Xác nhận tất cả</b>. Nếu chưa rõ lần trước đã gửi được hay chưa, bạn cứ gửi lại: tote không bị ghi hai lần.</p>`,
    },
    {
      name: 'Đồng nghiệp đăng nhập trên cùng máy có thấy mã tôi đã quét không?',
      detail: `<p>Không. Mã chưa gửi chờ đến khi bạn đăng nhập lại trên máy đó, và chỉ được gửi bằng tên của bạn.</p>`,
    },
    {
      name: 'Tôi đổi cửa hàng, vì sao danh sách đã quét biến mất?',
      detail: `<p>Mã chưa gửi thuộc về cửa hàng nơi bạn quét. Trang quét cho biết còn bao nhiêu mã và của cửa hàng nào.</p>
      <p>Khi về cửa hàng đó, chạm <b>CẬP NHẬT</b>: danh sách hiện lại.</p>`,
    },
    {
      name: 'Vì sao ứng dụng đòi quét seal?',
      detail: `<p>Ở nhiều cửa hàng, tote nhựa nhận về phải đi cùng seal của nó: quét <b>tote</b> trước, <b>seal</b> ngay sau. Thùng giấy (mã bắt đầu bằng C) không có seal.</p>`,
    },
    {
      name: 'Có tote bị từ chối thì làm gì?',
      detail: `<p>Lý do ghi bằng chữ đỏ dưới mã. Nếu quét nhầm, chạm nút thùng rác, đánh dấu mã rồi chạm <b>Xoá</b>. Sau đó xác nhận lại.</p>`,
    },
    {
      name: 'Không xác nhận được đơn hàng từ thông báo',
      detail: `<ul>
        <li><b>Giao đến cửa hàng khác</b>: cập nhật cửa hàng bạn đang đứng, rồi xác nhận lại.</li>
        <li><b>Không có dữ liệu</b> hoặc <b>đã được xác nhận trước đó</b>: cửa hàng đã xác nhận đơn, bạn không cần làm gì thêm.</li>
      </ul>`,
    },
  ],
};
