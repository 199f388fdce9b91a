/*
 * Builds the guide for placing, photographing, repairing and receiving POSM. Seven sections each
 * cover a separate task, so a reader can start at any one. Two shared line objects hold the
 * scanning instructions that several sections repeat, and each carries its own picture path so
 * those sections reuse an image from another section.
 */
import { writeGuide } from './writeGuide';

const scanPlace = { text: 'Quét mã QR của vị trí.', picture: 'check/step_21' };
/**
 * Folds opening the feature and scanning into one line for the "real" and "repair" sections, while
 * "place" spells them out as two steps. The picture follows the first line of "place".
 */
const openPlace = {
  text: 'Ở trang chủ, mở "POSM new", rồi quét mã QR của vị trí.',
  picture: 'place/step_11',
};

/**
 * The "check" section writes its own scan line because it adds a remark about typing a blurred
 * code, which scanPlace lacks. The remarks on photos differ on purpose: in "place" a new photo is
 * sent only after confirming, while in "real" it goes at once.
 */
export const GUIDE_POSM = writeGuide({
  module_name: 'POSM',
  des_1:
    'Bạn quét mã của một vị trí để cập nhật ảnh, kích thước, và ghi nhận POSM đã dán hoặc đã gỡ. Bạn cũng xem được vị trí nào còn trống, và xác nhận POSM giao đến cửa hàng.',
  pictures: 'posm',
  sections: [
    {
      title: 'Quét mã, dán, xem và gỡ POSM',
      pictures: 'check',
      steps: [
        ['Ở trang chủ, chạm "Xem thêm", rồi chạm "POSM".'],
        [
          {
            text: 'Quét mã QR của vị trí.',
            remark: 'Mã bị mờ thì nhập mã vào ô "Nhập mã POSM".',
          },
        ],
        [
          {
            text: 'Dán mã QR lên vị trí, rồi chạm "Dán qrcode".',
            remark: 'Vị trí đã có mã thì bỏ qua bước này.',
          },
        ],
        ['Dán POSM, rồi chạm "Dán posm".', 'Chụp POSM đã dán, rồi chạm "Đăng".'],
        ['Chạm "Ảnh thực tế" để xem ảnh vừa đăng.'],
        ['Khi gỡ POSM xuống, chạm "Gỡ posm".'],
      ],
    },
    {
      title: 'Cập nhật ảnh và kích thước',
      pictures: 'place',
      steps: [
        ['Ở trang chủ, chạm "Xem thêm", rồi chạm "POSM new".'],
        [scanPlace],
        [
          'Chạm "Thay ảnh" để chụp ảnh mới của vị trí.',
          'Nhập chiều rộng (Width) và chiều cao (Height).',
          {
            text: 'Chạm "Xác nhận".',
            remark: 'Ảnh mới chỉ được gửi khi bạn chạm nút này.',
          },
        ],
      ],
    },
    {
      title: 'Gửi ảnh thực tế',
      pictures: 'real',
      steps: [
        [openPlace, 'Chạm "Ảnh thực tế".'],
        [
          {
            text: 'Chạm "Chụp ảnh" hoặc "Chọn từ thư viện ảnh".',
            remark: 'Ảnh được gửi ngay, không cần xác nhận.',
          },
        ],
      ],
    },
    {
      title: 'Yêu cầu bảo trì',
      pictures: 'repair',
      steps: [
        [openPlace, 'Ở mục "Vị trí POSM", chạm "Bảo trì".', 'Chụp và mô tả chỗ hỏng, rồi gửi yêu cầu.'],
      ],
    },
    {
      title: 'Tạo hình POSM cho vị trí chưa có',
      pictures: 'create',
      steps: [
        ['Ở trang chủ, chạm "Xem thêm", rồi chạm "Tạo hình POSM".', 'Chạm "Chụp hình POSM".'],
        [scanPlace, 'Thêm ảnh, nhập tên POSM, rồi chạm "Lưu".'],
      ],
    },
    {
      title: 'Xác nhận POSM giao đến cửa hàng',
      pictures: 'receive',
      steps: [
        ['Ở trang chủ, chạm "Xem thêm", rồi chạm "Xác nhận POSM".'],
        ['Chạm chương trình có POSM vừa giao.', 'Ở món vừa nhận, chạm "Xác nhận".'],
        [
          'Nhập số lượng vừa nhận.',
          'Chụp ảnh POSM vừa nhận.',
          {
            text: 'Chạm "Xác nhận".',
            remark: 'Nếu POSM được giao nhiều lần, bạn xác nhận từng lần. Các lần trước nằm ở "Lịch sử".',
          },
        ],
      ],
    },
    {
      title: 'Xem vị trí nào đang có quảng cáo',
      pictures: 'report',
      steps: [
        ['Ở trang chủ, chạm "Xem thêm", rồi chạm "Report POSM".'],
        ['Chạm một loại vị trí để xem từng vị trí và chương trình ở đó.'],
      ],
    },
  ],
});
