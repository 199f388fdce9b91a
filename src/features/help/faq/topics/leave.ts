import { pictureAddress } from '../../pictureAddress';
import type { FaqItem } from '../FaqItem';

export const leave: FaqItem = {
  name: 'Nghỉ phép',
  questions: [
    {
      name: 'Tôi còn bao nhiêu ngày phép?',
      detail: `<p>Mở <b>Nghỉ phép</b>: phía trên là số ngày còn lại của năm trước và của năm nay.</p>`,
    },
    {
      name: 'Làm sao để xin nghỉ?',
      detail: `<ol>
        <li>Mở <b>Nghỉ phép</b> và chạm nút bút chì.</li>
        <li>Chọn loại nghỉ phép, ngày bắt đầu và ngày kết thúc.</li>
        <li>Chạm <b>GỬI ĐƠN</b>.</li>
      </ol>`,
      images: [{ url: pictureAddress('leave/create/step_12'), des: 'Nút bút chì' }],
    },
    {
      name: 'Đang gửi đơn thì mất mạng. Gửi lại có bị trùng không?',
      detail: `<p>Không. Đơn vẫn còn nguyên trên trang. Khi có mạng, bạn cứ chạm <b>GỬI ĐƠN</b> lần nữa: đơn không bị ghi nhận hai lần.</p>`,
    },
    {
      name: 'Làm sao để huỷ hoặc đổi đơn đã gửi?',
      detail: `<p>Khi đơn còn là "Mới", chạm <b>HUỶ</b> trên đơn đó. Đơn không sửa được: bạn huỷ, rồi gửi đơn mới.</p>
      <p>Nếu đơn đã được duyệt, bạn nhờ quản lý huỷ.</p>`,
    },
    {
      name: 'Vì sao đơn ghi "Duyệt lần 1"?',
      detail: `<p>Quản lý đầu tiên đã đồng ý, và đơn đang chờ người thứ hai duyệt. Bạn chỉ nghỉ khi đơn ghi "Đã duyệt".</p>`,
    },
    {
      name: 'Gửi giấy chứng nhận thế nào?',
      detail: `<ol>
        <li>Mở <b>Nghỉ phép</b> và chạm <b>XÁC THỰC</b> trên đơn, rồi chạm <b>Đồng ý</b>.</li>
        <li>Chụp đủ các trang của giấy, rồi chạm <b>GỬI XÁC THỰC</b>.</li>
      </ol>
      <p>Nếu quản lý từ chối ảnh, nút <b>XÁC THỰC</b> hiện trở lại và bạn gửi ảnh khác.</p>`,
      images: [{ url: pictureAddress('leave/certificate/step_11'), des: 'Nút "XÁC THỰC" trên đơn' }],
    },
    {
      name: 'Khai báo tiêm vaccine ở đâu?',
      detail: `<ol>
        <li>Ở trang chủ, chạm nút ba gạch ở góc trên bên trái, rồi chạm <b>Thông tin Vaccine</b>.</li>
        <li>Để thêm mũi đã tiêm hoặc giấy xác nhận, chạm <b>Cập nhật thông tin tiêm vaccine</b>.</li>
        <li>Để đăng ký đợt tiêm của công ty, chạm <b>Đăng kí tiêm vaccine</b>.</li>
      </ol>
      <p>Mũi tiêm và ảnh đã lưu thì không sửa được nữa.</p>`,
    },
  ],
};
