import { pictureAddress } from '../../pictureAddress';
import type { FaqItem } from '../FaqItem';

export const slips: FaqItem = {
  name: 'Phiếu xuất, nhập hàng (Tote Delivery)',
  questions: [
    {
      name: 'Chưa biết tài xế thì có lập phiếu được không?',
      detail: `<p>Được. Ở bước <b>Chọn tài xế</b>, bạn chạm <b>Tiếp tục</b> luôn. Khi biết tài xế, chạm nút ba chấm trên phiếu, chọn <b>Sửa phiếu hàng</b> và chọn tài xế.</p>`,
    },
    {
      name: 'Vì sao phiếu không có nút ba chấm?',
      detail: `<p>Phiếu đã lên đường, đã hoàn thành hoặc đã huỷ, nên không sửa hay huỷ được nữa. Phiếu do cửa hàng khác lập cũng vậy.</p>`,
      images: [{ url: pictureAddress('tote_delivery/change/step_11'), des: 'Nút ba chấm trên phiếu' }],
    },
    {
      name: 'Tìm phiếu của những ngày trước ở đâu?',
      detail: `<p>Chạm <b>Trước đó</b>, rồi chạm <b>Bộ lọc</b> để tìm theo trạng thái, ngày và tài xế.</p>`,
    },
    {
      name: 'Cửa hàng nhận hàng thì xác nhận ở đâu?',
      detail: `<p>Mở <b>Tote Delivery</b>, chạm <b>Nhập</b>, đếm hàng so với phiếu rồi chạm <b>Xác nhận</b>.</p>`,
      images: [
        { url: pictureAddress('tote_delivery/receive/step_31'), des: 'Nút "Xác nhận" trên phiếu nhập' },
      ],
    },
    {
      name: 'Đang gửi phiếu thì mất mạng. Gửi lại có bị hai phiếu không?',
      detail: `<p>Không. Mọi thứ bạn đã nhập vẫn còn. Khi có mạng, bạn chạm <b>Tiếp tục</b> lần nữa: ứng dụng hỏi hệ thống trước, nên chỉ có một phiếu.</p>`,
    },
    {
      name: 'Ứng dụng báo phiếu "vừa được cập nhật ở nơi khác"',
      detail: `<p>Phiếu đã được sửa, huỷ hoặc xác nhận trước đó, bởi một đồng nghiệp hoặc bởi chính bạn trên máy khác. Ứng dụng chưa gửi gì. Danh sách hiện phiếu như đang có. Nếu bạn đang sửa phiếu và vẫn muốn lưu, chạm <b>Tiếp tục</b> lần nữa.</p>`,
    },
  ],
};
