import type { FaqItem } from '../FaqItem';

export const priceSurveys: FaqItem = {
  name: 'Giá thị trường',
  questions: [
    {
      name: 'Đối thủ không có trong danh sách thì sao?',
      detail: `<p>Chọn <b>Cửa Hàng Khác</b>, rồi nhập tên cửa hàng vào ô <b>Cửa hàng</b>.</p>`,
    },
    {
      name: 'Đối thủ hết hàng nên không có giá để ghi',
      detail: `<p>Ở mục <b>Tình trạng</b>, chọn <b>Hết hàng</b>. Khi đó bạn không cần nhập giá.</p>`,
    },
    {
      name: 'Vì sao địa chỉ bị xoá khi tôi chọn đối thủ khác?',
      detail: `<p>Địa chỉ đi cùng với đối thủ. Bạn chọn đối thủ trước, rồi nhập địa chỉ của cửa hàng đó.</p>`,
    },
    {
      name: 'Tôi ghi sai giá thì sửa thế nào?',
      detail: `<p>Trong danh sách, chạm giá cần sửa, nhập lại rồi chạm <b>Cập nhật</b>. Để xoá, chạm nút thùng rác.</p>
      <p>Giá nào không có nút thùng rác thì không xoá được nữa, nhưng vẫn sửa được.</p>`,
    },
    {
      name: 'Mất mạng khi đang lưu giá khảo sát thì sao?',
      detail: `<p>Những gì bạn nhập vẫn còn trên trang. Khi có mạng, bạn chạm <b>Xác nhận</b> lần nữa: giá sẽ không bị ghi hai lần.</p>`,
    },
  ],
};
