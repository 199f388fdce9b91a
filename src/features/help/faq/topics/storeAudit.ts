import { pictureAddress } from '../../pictureAddress';
import type { FaqItem } from '../FaqItem';

export const storeAudit: FaqItem = {
  name: 'Kiểm kê',
  questions: [
    {
      name: 'Vì sao tôi không thấy nút "KIỂM KÊ"?',
      detail: `<p>Cửa hàng đang không có đợt kiểm kê nào, hoặc bạn chưa được cấp quyền đếm hàng. Hãy hỏi quản lý. Cũng nên xem lại bạn có đang chọn đúng cửa hàng không.</p>`,
    },
    {
      name: 'Quét sản phẩm thì ứng dụng báo "Mã QR không hợp lệ"',
      detail: `<p>Sản phẩm không có trong đợt kiểm kê hiện tại, hoặc máy đọc nhầm mã. Chạm ô tìm kiếm phía trên khung quét và tìm theo tên. Nếu ứng dụng vẫn báo như vậy, sản phẩm không thuộc đợt này.</p>`,
      images: [{ url: pictureAddress('store_audit/count/step_41'), des: 'Ô tìm kiếm' }],
    },
    {
      name: 'Tôi đếm nhầm thì sửa thế nào?',
      detail: `<p>Quét lại sản phẩm và chạm <b>Kiểm lại</b>. Số đếm bắt đầu lại từ 0, nên bạn nhập đủ mọi đơn vị chứ không chỉ phần còn thiếu.</p>`,
      images: [{ url: pictureAddress('store_audit/recount/step_21'), des: 'Nút "Kiểm lại"' }],
    },
    {
      name: 'Ứng dụng hỏi "Bạn có muốn thay bằng số bạn vừa đếm không?"',
      detail: `<p>Một đồng nghiệp đã đếm sản phẩm này trong lúc bạn đang đếm. Chạm <b>Không</b> để giữ số của họ, hoặc <b>Thay số đếm</b> nếu bạn chắc số của mình đúng.</p>`,
    },
    {
      name: 'Đang cập nhật thì mất mạng. Số tôi đếm có mất không?',
      detail: `<p>Không, miễn là bạn ở lại trang đó. Khi có mạng, chạm <b>Cập nhật</b> lần nữa. Ứng dụng xem hệ thống đã nhận số đếm chưa, nên không ghi hai lần.</p>`,
    },
    {
      name: '"K.kê tối thiểu" là gì?',
      detail: `<p>Đó là những sản phẩm cửa hàng phải đếm trong đợt này. <b>Tỷ lệ h.Thành</b> chỉ tính các sản phẩm đó. Để xem còn thiếu gì, vuốt sang <b>Danh sách SKU</b>, chạm nút lọc, chọn <b>Sp kiểm kê tối thiểu</b> và <b>Chưa kiểm</b>, rồi chạm <b>Áp dụng bộ lọc</b>.</p>`,
    },
    {
      name: 'Số tồn trên hệ thống xem ở đâu?',
      detail: `<p>Mở sản phẩm trong đợt kiểm kê và chạm <b>Số lượng AX</b>.</p>`,
    },
    {
      name: 'Cửa hàng trưởng duyệt nhầm thì làm sao?',
      detail: `<p>Mở sản phẩm và chạm <b>Duyệt Lại</b>. Sản phẩm trở về <b>Đã kiểm</b>, và bạn có thể kiểm lại hoặc duyệt sau.</p>`,
    },
    {
      name: 'Đang đếm mà chạm nhầm nút quay lại thì sao?',
      detail: `<p>Ứng dụng hỏi trước khi thoát. Chạm <b>Hủy</b> để đếm tiếp, số bạn đã nhập vẫn còn.</p>`,
    },
    {
      name: 'Xác nhận kiểm toán: vì sao không có nút "Chấp nhận"?',
      detail: `<p>Chỉ vùng có dấu màu cam mới chờ bạn xác nhận. Dấu xám: người đếm chưa gửi kết quả. Dấu xanh: đã chấp nhận. Dấu đỏ: đã từ chối.</p>`,
      images: [{ url: pictureAddress('confirm_audit/confirm/step_31'), des: 'Vùng đang chờ xác nhận' }],
    },
    {
      name: 'Ứng dụng báo "Chưa có thông tin task kiểm toán"',
      detail: `<p>Phòng tài chính chưa mở kỳ kiểm toán nào cho cửa hàng của bạn. Kéo trang xuống để xem lại sau.</p>`,
    },
  ],
};
