import { pictureAddress } from '../../pictureAddress';
import type { FaqItem } from '../FaqItem';

export const prescriptions: FaqItem = {
  name: 'Đơn thuốc',
  questions: [
    {
      name: 'Lưu đơn thuốc của khách thế nào?',
      detail: `<ol>
        <li>Ở trang chủ, mở <b>Tạo đơn thuốc mới</b>, chạm nút bút chì và chụp đơn.</li>
        <li>Nhập mã đơn hàng và mã bác sĩ. Chạm <b>Chỉnh sửa</b> để ghi các thuốc.</li>
        <li>Chạm <b>Gửi đơn thuốc</b>.</li>
      </ol>`,
      images: [{ url: pictureAddress('prescription/create/step_31'), des: 'Ghi các thuốc trên đơn' }],
    },
    {
      name: 'Ứng dụng báo "Mã không hợp lệ" khi tôi nhập mã bác sĩ',
      detail: `<p>Hệ thống không có bác sĩ với mã hoặc số điện thoại này. Bạn hãy so lại với con dấu trên đơn.</p>
      <p>Nếu mã trên đơn đúng như vậy, bạn vẫn gửi được: đơn được lưu với bác sĩ chưa xác nhận.</p>`,
    },
    {
      name: 'Khách không mua thuốc thì lưu đơn thế nào?',
      detail: `<p>Ở phần <b>Tình trạng</b>, chọn <b>Không bán được</b>: khi đó không cần mã đơn hàng.</p>
      <p>Với từng thuốc, chọn <b>Không bán được</b> và lý do.</p>`,
    },
    {
      name: 'Không tìm thấy thuốc trên đơn khi tìm SKU',
      detail: `<p>Thử tìm theo hoạt chất hoặc một phần tên. Nếu nhà thuốc không kinh doanh thuốc đó, bạn tự nhập tên, chọn <b>Không bán được</b> và lý do <b>Nhà thuốc không kinh doanh</b>: dòng này không cần SKU.</p>`,
    },
    {
      name: '"Tải dữ liệu" đọc sai hoặc thiếu thuốc',
      detail: `<p>Ứng dụng chỉ gợi ý những gì đọc được trên ảnh. Số lượng nào không chắc thì để trống cho bạn nhập.</p>
      <p>Ảnh mờ thì chạm <b>Tải lại ảnh</b> để chụp lại, rồi chạm <b>Tải dữ liệu</b> lần nữa.</p>`,
    },
    {
      name: 'Tôi gửi nhầm, có sửa đơn thuốc được không?',
      detail: `<p>Không, đơn đã gửi không sửa được trong ứng dụng. Vì vậy, hãy xem lại ảnh, bác sĩ và từng thuốc trước khi gửi.</p>`,
    },
    {
      name: 'Mất mạng khi đang gửi, đơn có bị lưu hai lần không?',
      detail: `<p>Không. Bạn đừng rời trang: khi có mạng, chạm <b>Gửi đơn thuốc</b> lần nữa. Ứng dụng kiểm tra đơn đã đến nơi chưa trước khi gửi lại.</p>`,
    },
  ],
};
