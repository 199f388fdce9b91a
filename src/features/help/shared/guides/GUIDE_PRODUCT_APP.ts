/*
 * Builds the guide for looking up a product's price, stock and shelf position, by scanning or by
 * name, and for replacing a shelf price tag. The lookup sections share their opening line; the tag
 * section starts straight from a scanned product.
 */
import { writeGuide } from './writeGuide';

/**
 * The remark matters to both lookup sections, since prices and stock belong to the store shown on
 * the home screen. The picture path points at "scan", so "search" reuses that image.
 */
const openFromHome = {
  text: 'Ở trang chủ, chạm "Sản phẩm".',
  remark: 'Bạn cần có cửa hàng ở đầu trang chủ: giá và tồn kho là của cửa hàng đó.',
  picture: 'scan/step_11',
};

/**
 * The first line of the tag section is an object holding text alone, which reads the same as a
 * plain string.
 */
export const GUIDE_PRODUCT_APP = writeGuide({
  module_name: 'Sản phẩm',
  des_1: 'Bạn quét mã hoặc nhập tên để xem giá, tồn kho, vị trí và khuyến mãi của một sản phẩm.',
  pictures: 'product_app',
  sections: [
    {
      title: 'Quét sản phẩm',
      pictures: 'scan',
      steps: [
        [openFromHome],
        [
          {
            text: 'Đưa mã vạch hoặc QR của sản phẩm vào khung.',
            remark: 'Sản phẩm mở ra ngay. Khi trở lại, bạn quét tiếp được liền.',
          },
        ],
        [
          'Xem sản phẩm nằm ở tầng nào, vị trí nào trên kệ.',
          {
            text: 'Xem đơn giá và tồn kho của từng đơn vị.',
            remark: '"Tồn kho CH" là số đang có tại cửa hàng, "Tồn kho AX" là số trên hệ thống.',
          },
        ],
      ],
    },
    {
      title: 'Tìm theo tên',
      pictures: 'search',
      steps: [
        [openFromHome],
        ['Chạm ô "Nhập mã SKU hoặc tên sản phẩm".', 'Gõ một phần của tên, rồi chạm sản phẩm bạn cần.'],
      ],
    },
    {
      title: 'Thay tem giá trên kệ',
      pictures: 'tag',
      steps: [
        [{ text: 'Quét sản phẩm có tem cần thay, rồi chạm "Thay thế sản phẩm".' }],
        [
          {
            text: 'Chọn sản phẩm mới.',
            remark: 'Bạn cũng có thể chạm nút bên cạnh để quét mã của sản phẩm mới.',
          },
          'Chọn đơn vị in trên tem, rồi chạm "Cập nhật in tem thay thế".',
        ],
      ],
    },
  ],
});
