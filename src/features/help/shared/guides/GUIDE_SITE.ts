/*
 * Builds the guide for referring premises that could become a store, from browsing past referrals
 * to submitting and filtering them. Only the first section gives the route from the home screen;
 * the other two assume the reader is already inside the feature.
 */
import { writeGuide } from './writeGuide';

/**
 * In "create", the area is chosen before the map because changing the area clears the chosen
 * position. The closing remark gives the reward rule: with the owner's name as well as the phone
 * number it is 10 million đồng, otherwise 5 million. Managers are told they lack the create
 * button, so its absence is not taken for an error.
 */
export const GUIDE_SITE = writeGuide({
  module_name: 'Giới thiệu mặt bằng',
  des_1: 'Bạn giới thiệu mặt bằng có thể mở cửa hàng, nhận thưởng và theo dõi kết quả.',
  pictures: 'sites',
  sections: [
    {
      title: 'Xem danh sách mặt bằng',
      pictures: 'list',
      steps: [
        [
          'Ở trang chủ, chạm "Xem thêm", rồi chạm "Giới thiệu mặt bằng".',
          {
            text: 'Chạm "Danh sách".',
            remark: 'Bạn thấy những mặt bằng mình đã giới thiệu. Quản lý thấy của mọi người.',
          },
          'Chạm một mặt bằng để xem chi tiết.',
        ],
        [
          {
            text: 'Chạm "Sửa" để sửa thông tin đã gửi.',
            remark: 'Ảnh đã gửi thì không thay được.',
          },
          'Vị trí chưa đúng thì chạm "Sửa vị trí trên bản đồ".',
        ],
      ],
    },
    {
      title: 'Gửi thông tin mặt bằng mới',
      pictures: 'create',
      steps: [
        [
          {
            text: 'Chạm "Tạo mặt bằng".',
            remark: 'Quản lý không có nút này: bạn theo dõi những mặt bằng đã được giới thiệu.',
          },
          {
            text: 'Chụp mặt bằng từ ba phía: bên trái, chính diện, bên phải.',
            remark: 'Đủ ba ảnh, bạn có thể thêm ảnh khác.',
          },
        ],
        [
          'Chọn tỉnh, quận và phường.',
          {
            text: 'Chạm "Latitude" hoặc "Longitude" để mở bản đồ.',
            remark: 'Chọn khu vực trước: đổi khu vực sẽ xoá vị trí đã chọn.',
          },
          {
            text: 'Di chuyển bản đồ để mũi nhọn chỉ đúng mặt bằng, rồi chạm "Xác nhận".',
            remark: 'Số nhà và tên đường được điền giúp bạn nếu bản đồ biết.',
          },
        ],
        [
          'Nhập kích thước, giá thuê và số điện thoại chủ nhà.',
          {
            text: 'Chạm "Gửi thông tin".',
            remark: 'Có cả tên chủ nhà thì mức thưởng là 10 triệu đồng, thay vì 5 triệu.',
          },
        ],
      ],
    },
    {
      title: 'Tìm kiếm và bộ lọc',
      pictures: 'find',
      steps: [
        [
          'Trong danh sách, nhập số nhà, tên đường hoặc khu vực.',
          'Chạm nút lọc bên cạnh.',
          {
            text: 'Chọn trạng thái, khu vực hoặc tên người, rồi chạm "Lọc".',
            remark: 'Chạm "Xoá hết" để bỏ mọi lựa chọn.',
          },
        ],
      ],
    },
  ],
});
