/*
 * Builds the guide for store support requests across their whole life. The early sections let a
 * store follow, change, cancel and rate a request; the middle ones confirm quantities, photograph
 * deliveries and report products out of stock. The last two cover handling a request and filtering
 * the list. Most sections start inside the feature, so only a few give a route from the home
 * screen.
 */
import { writeGuide } from './writeGuide';

const openFromHome = {
  text: 'Ở trang chủ, chạm "Xem thêm", rồi chạm "Store Support Hotline".',
  picture: 'detail/step_11',
};

/**
 * Each section depends on the state of the request. Editing and cancelling work only before anyone
 * accepts it, and rating only once it is completed. Quantities are confirmed once, up to the
 * buyer's figure: if "Buyer xác nhận" shows 8, the store can enter 8 at most. Delivery photos
 * differ, since more can be saved as goods arrive. In "action", the available choices vary by
 * person and stage, so the section opens with the menu before describing acceptance and
 * completion.
 */
export const GUIDE_STORE_HOTLINE = writeGuide({
  module_name: 'Store Support Hotline',
  des_1: 'Bạn theo dõi những gì cửa hàng nhờ hỗ trợ, nhận hàng được gửi về và báo sản phẩm hết hàng.',
  pictures: 'guide_store_suport_hotline',
  sections: [
    {
      title: 'Xem yêu cầu đã đến đâu',
      pictures: 'detail',
      steps: [
        [
          openFromHome,
          { text: 'Chạm yêu cầu cần xem.', remark: 'Mỗi yêu cầu ghi trạng thái ở góc trên bên phải.' },
        ],
        [
          { text: 'Ghi nhận xét, rồi chạm "Gửi".', remark: 'Bộ phận hỗ trợ đọc và trả lời bạn ở đây.' },
          'Chạm "Lịch sử" để xem ai đã làm gì.',
        ],
      ],
    },
    {
      title: 'Sửa yêu cầu',
      pictures: 'edit',
      steps: [
        [
          {
            text: 'Mở yêu cầu, chạm nút ba chấm, rồi chạm "Chỉnh sửa".',
            remark: 'Cửa hàng chỉ sửa được yêu cầu chưa ai tiếp nhận.',
          },
          'Đổi loại yêu cầu, độ ưu tiên hoặc ghi chú, rồi chạm "Xác nhận".',
        ],
      ],
    },
    {
      title: 'Huỷ yêu cầu',
      pictures: 'cancel',
      steps: [
        [
          {
            text: 'Mở yêu cầu, chạm nút ba chấm, rồi chạm "Huỷ Yêu cầu".',
            remark: 'Bạn chỉ huỷ được yêu cầu chưa ai tiếp nhận.',
          },
          'Chạm "Đồng ý".',
        ],
      ],
    },
    {
      title: 'Đánh giá việc xử lý',
      pictures: 'rate',
      steps: [
        [
          'Mở một yêu cầu đã hoàn thành, rồi chạm "Đánh giá".',
          {
            text: 'Chọn số sao, ghi nhận xét, rồi chạm "Gửi đánh giá Hotline".',
            remark: 'Đánh giá đã gửi thì không sửa được nữa.',
          },
        ],
      ],
    },
    {
      title: 'Xác nhận số lượng hàng',
      pictures: 'products',
      steps: [
        ['Chạm "Đã Kiểm Tra" để tìm yêu cầu đang chờ cửa hàng, rồi chạm yêu cầu đó.'],
        [
          {
            text: 'Ở mỗi sản phẩm, nhập số lượng cửa hàng nhận vào ô "Store xác nhận".',
            remark: 'Nhiều nhất bằng số ở "Buyer xác nhận".',
          },
          {
            text: 'Chạm "Xác nhận".',
            remark: 'Bạn chỉ xác nhận được một lần, nên hãy xem lại số lượng trước.',
          },
        ],
      ],
    },
    {
      title: 'Chụp ảnh khi nhận hàng',
      pictures: 'goods',
      steps: [
        ['Chạm "Đã Đặt Hàng", rồi chạm yêu cầu có hàng vừa về.'],
        [
          'Chạm khung máy ảnh và chụp hàng đã nhận.',
          {
            text: 'Chạm "Lưu".',
            remark: 'Yêu cầu chuyển sang "Đã Nhận". Nếu hàng về thêm, bạn chụp và lưu thêm ảnh.',
          },
        ],
      ],
    },
    {
      title: 'Báo sản phẩm hết hàng',
      pictures: 'create',
      steps: [
        ['Ở trang chủ, chạm "Xem thêm", rồi chạm "Report OOS".', 'Chạm nút bút chì.'],
        [
          { text: 'Chạm dấu cộng để thêm sản phẩm.', remark: 'Một yêu cầu có thể gồm nhiều sản phẩm.' },
          'Ghi nội dung và chọn loại yêu cầu.',
          { text: 'Chạm "Gửi Yêu cầu".', remark: 'Yêu cầu của bạn đứng đầu danh sách.' },
        ],
      ],
    },
    {
      title: 'Xử lý yêu cầu',
      pictures: 'action',
      steps: [
        [
          {
            text: 'Trong yêu cầu, chạm nút ba chấm để xem những gì bạn có thể làm.',
            remark: 'Mỗi người thấy những việc khác nhau, tuỳ yêu cầu đã đến bước nào.',
          },
        ],
        [
          'Để tiếp nhận, chạm "Tiếp nhận".',
          {
            text: 'Chọn thời gian dự kiến thực hiện, rồi chạm "Tiếp nhận".',
            remark: 'Cửa hàng được thông báo.',
          },
        ],
        ['Khi đã làm xong, chạm "Hoàn Thành".', 'Thêm ảnh kết quả và chi phí nếu có, rồi chạm "Xác nhận".'],
      ],
    },
    {
      title: 'Lọc danh sách',
      pictures: 'filter',
      steps: [
        [openFromHome],
        ['Chạm nút lọc cạnh ô tìm kiếm.'],
        ['Chọn loại yêu cầu, cửa hàng hoặc ngày gửi, rồi chạm "Lọc dữ liệu".'],
      ],
    },
  ],
});
