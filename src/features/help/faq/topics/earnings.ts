import type { FaqItem } from '../FaqItem';

export const earnings: FaqItem = {
  name: 'Lương, thưởng và KPI',
  questions: [
    {
      name: 'Xem lương của những tháng trước ở đâu?',
      detail: `<ol>
        <li>Ở trang chủ, vuốt hàng thẻ phía trên và chạm thẻ <b>Lương tháng</b>.</li>
        <li>Chạm vào tháng ở đầu trang, rồi chọn tháng bạn muốn xem. <b>Trước</b> và <b>Sau</b> đổi năm.</li>
      </ol>
      <p>Chỉ bạn xem được thu nhập của mình. Ứng dụng không lưu các con số này trên điện thoại.</p>`,
    },
    {
      name: 'Vì sao tổng thu nhập không có thưởng Sao của tháng này?',
      detail: `<p>Thưởng bán hàng Sao được trả cùng lương của tháng sau. Vì vậy tổng thu nhập của một tháng gồm thưởng Sao của tháng liền trước.</p>
      <p>Thưởng Sao của tháng đang xem nằm ở dòng đầu tiên, để bạn biết trước.</p>`,
    },
    {
      name: 'Xem tiền thưởng từng ngày ở đâu?',
      detail: `<ol>
        <li>Ở trang chủ, chạm thẻ <b>Thưởng hôm nay</b>.</li>
        <li>Chạm một tháng để xem thưởng sao và thưởng thanh lý của từng ngày.</li>
        <li>Chạm <b>Doanh thu</b>, rồi chạm một tháng để xem mục tiêu của từng ngày. Chạm <b>Xem từng ngày</b> để xem doanh thu.</li>
      </ol>
      <p>Trang này có ba tháng gần đây nhất.</p>`,
    },
    {
      name: 'Thưởng thanh lý hiện dấu "—" là sao?',
      detail: `<p>Ứng dụng chưa lấy được số tiền đó. Dấu này không có nghĩa là bạn không có thưởng. Hãy kiểm tra mạng, rồi chạm <b>Thử lại</b>.</p>`,
    },
    {
      name: 'Xem KPI của tôi và của cửa hàng ở đâu?',
      detail: `<p>KPI của bạn: ở trang chủ, chạm <b>Xem thêm</b>, rồi <b>KPI</b>.</p>
      <p>KPI của cửa hàng: ở trang chủ, chạm thẻ <b>Kết quả cửa hàng</b>. Nếu ứng dụng hỏi bạn đang ở cửa hàng nào, hãy chạm <b>Cập nhật cửa hàng</b> trước.</p>`,
    },
  ],
};
