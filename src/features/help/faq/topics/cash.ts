import { pictureAddress } from '../../pictureAddress';
import type { FaqItem } from '../FaqItem';

export const cash: FaqItem = {
  name: 'Giao tiền bán hàng (Đơn thu hộ)',
  questions: [
    {
      name: 'Tiền đếm được không khớp với doanh thu thì làm sao?',
      detail: `<p>Đơn chỉ tạo được khi dòng cuối trang báo <b>Khớp</b>.</p>
      <ul>
        <li><b>Thiếu</b>: đếm lại tiền và xem lại các khoản thu đã nhập.</li>
        <li><b>Thừa</b>: nhập phần thừa vào <b>Khác</b> và viết rõ trong <b>Ghi chú</b> đó là tiền gì.</li>
      </ul>`,
      images: [{ url: pictureAddress('cash/create/step_41'), des: 'Nhập số tờ của từng mệnh giá' }],
    },
    {
      name: 'Vì sao không chọn được ngày hôm nay?',
      detail: `<p>Đơn thu hộ chỉ nhận doanh thu của những ngày đã qua. Tiền của hôm nay bạn tạo đơn từ ngày mai.</p>`,
    },
    {
      name: 'Giao tiền của nhiều ngày cùng lúc được không?',
      detail: `<p>Được. Chạm <b>Thêm ngày doanh thu</b> và nhập khoản thu của từng ngày. Sau đó bạn đếm tất cả tiền một lần.</p>`,
    },
    {
      name: 'Chưa biết tài xế thì có tạo đơn được không?',
      detail: `<p>Được. Chạm <b>Tạo đơn ngay</b>. Khi tài xế đến, mở đơn, chạm <b>Hoàn tất</b>, chọn tài xế và chụp biên bản.</p>`,
      images: [{ url: pictureAddress('cash/hand_over/step_21'), des: 'Nút "Hoàn tất" trong đơn' }],
    },
    {
      name: 'Không tìm thấy tên tài xế',
      detail: `<p>Xem lại <b>Đối tác</b>: danh sách chỉ có tài xế của đối tác đó. Nếu vẫn không có, chạm <b>Tạo mới</b> và nhập tên cùng số điện thoại của tài xế.</p>`,
    },
    {
      name: 'Đang tạo đơn thì mất mạng. Tạo lại có bị hai đơn không?',
      detail: `<p>Không. Mọi thứ bạn đã nhập vẫn còn. Khi có mạng, bạn tạo lần nữa: ứng dụng tìm đơn của lần trước rồi mới gửi.</p>`,
    },
    {
      name: 'Ứng dụng báo "Cửa hàng đã có đơn thu hộ cho ngày doanh thu này"',
      detail: `<p>Có người đã tạo đơn cho ngày đó. Thông báo ghi rõ số đơn, số tiền và người tạo.</p>
      <p>Nếu là cùng số tiền, chạm <b>Không tạo</b>. Chỉ chạm <b>Vẫn tạo đơn</b> khi đây là phần tiền khác.</p>`,
    },
    {
      name: 'Đơn báo "Số tiền tạo đơn chênh lệch ghi nhận trên AX"',
      detail: `<p>Chạm vào dòng đó để xem từng ngày lệch bao nhiêu. Đơn vẫn có hiệu lực. Nếu bạn đã nhập sai, hãy huỷ đơn và tạo đơn mới.</p>`,
    },
    {
      name: 'Tôi nhập sai. Sửa hoặc huỷ đơn thế nào?',
      detail: `<p>Đơn đã tạo thì không sửa được. Cửa hàng trưởng chạm <b>Huỷ đơn</b>, nêu lý do, rồi tạo đơn mới.</p>
      <p>Nếu bạn không thấy <b>Huỷ đơn</b>, hãy nhờ cửa hàng trưởng của cửa hàng đó.</p>`,
      images: [{ url: pictureAddress('cash/cancel/step_11'), des: 'Nút "Huỷ đơn" trên đơn' }],
    },
  ],
};
