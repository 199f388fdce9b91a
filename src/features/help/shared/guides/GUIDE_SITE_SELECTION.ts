/*
 * Builds the guide for searching, assessing, approving and adding candidate store premises. The
 * first section carries the route from the home screen, and the later two continue from inside the
 * feature.
 */
import { writeGuide } from './writeGuide';

/**
 * In "judge", approving or rejecting sits in a remark because it branches off from scoring. Saving
 * scores changes only the edited entries, so a colleague's recent scores survive, but publishing
 * locks the information, which is why it comes last. In "create", the map position is saved first
 * and the details are saved separately afterwards.
 */
export const GUIDE_SITE_SELECTION = writeGuide({
  module_name: 'Mặt bằng',
  des_1: 'Bạn tìm, thêm, đánh giá và duyệt những mặt bằng có thể mở cửa hàng.',
  pictures: 'site_selection',
  sections: [
    {
      title: 'Tìm và xem mặt bằng',
      pictures: 'list',
      steps: [
        [
          'Ở trang chủ, chạm "Xem thêm", rồi chạm "Mặt bằng".',
          {
            text: 'Nhập số nhà, tên đường hoặc khu vực.',
            remark: 'Chạm nút lọc bên cạnh để chọn trạng thái và khu vực. Kéo danh sách xuống để bỏ lọc.',
          },
          'Chạm địa chỉ để xem chi tiết.',
        ],
        ['Chạm "See the map" để xem mặt bằng trên bản đồ.'],
      ],
    },
    {
      title: 'Đánh giá, duyệt và publish',
      pictures: 'judge',
      steps: [
        [
          'Chạm nút ba chấm của mặt bằng.',
          {
            text: 'Chạm "Đánh giá mặt bằng".',
            remark: 'Chạm "Approve" hoặc "Reject" để duyệt hay từ chối, kèm ghi chú.',
          },
        ],
        [
          'Chọn hoặc nhập kết quả ở cột "Site check".',
          {
            text: 'Chạm "Lưu".',
            remark: 'Điểm đồng nghiệp vừa chấm vẫn được giữ: chỉ những mục bạn sửa mới thay đổi.',
          },
        ],
        [
          {
            text: 'Mặt bằng đạt "Qualified" có nút "Publish".',
            remark: 'Sau khi publish, thông tin mặt bằng không sửa được nữa.',
          },
        ],
      ],
    },
    {
      title: 'Thêm mặt bằng',
      pictures: 'create',
      steps: [
        [
          'Chạm nút dấu cộng.',
          {
            text: 'Di chuyển bản đồ để mũi nhọn chỉ đúng mặt bằng, rồi chạm "Lưu".',
            remark: 'Số nhà và tên đường được điền giúp bạn nếu bản đồ biết.',
          },
        ],
        [
          'Chọn khu vực, nhập kích thước và giá thuê, chụp ảnh.',
          'Chạm "site Owner" để nhập tên và số điện thoại chủ nhà.',
          'Chạm "Lưu".',
        ],
      ],
    },
  ],
});
