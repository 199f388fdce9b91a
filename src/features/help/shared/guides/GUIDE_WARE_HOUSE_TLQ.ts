import { writeGuide } from './writeGuide';

const openFromHome = {
  text: 'Ở trang chủ, chạm "Xem thêm", rồi chạm "Kho TLQ".',
  picture: 'create/step_11',
};

export const GUIDE_WARE_HOUSE_TLQ = writeGuide({
  module_name: 'Kho TLQ',
  des_1: 'Bạn báo cho kho khi hàng giao về cửa hàng có vấn đề và theo dõi việc xử lý.',
  pictures: 'guide_ware_house',
  sections: [
    {
      title: 'Gửi yêu cầu cho kho',
      pictures: 'create',
      steps: [
        [openFromHome],
        ['Chạm nút bút chì để soạn yêu cầu.'],
        [
          {
            text: 'Chụp ảnh hàng có vấn đề, rồi ghi rõ thiếu gì, hỏng gì.',
            remark: 'Không có ảnh vẫn gửi được, nhưng có ảnh thì kho xử lý nhanh hơn.',
          },
          {
            text: 'Chọn loại yêu cầu.',
            remark: 'Với yêu cầu điều chuyển hàng, bạn nhập thêm mã ITRF trên phiếu, hoặc chạm "Quét mã".',
          },
          {
            text: 'Chạm "Gửi Yêu cầu".',
            remark: 'Yêu cầu của bạn đứng đầu danh sách.',
          },
        ],
      ],
    },
    {
      title: 'Huỷ yêu cầu',
      pictures: 'cancel',
      steps: [
        [openFromHome],
        [
          {
            text: 'Chạm yêu cầu cần huỷ.',
            remark: 'Bạn chỉ huỷ được yêu cầu mới, khi kho chưa tiếp nhận.',
          },
        ],
        ['Chạm nút ba chấm ở góc trên bên phải.', 'Chạm "Huỷ Yêu cầu".'],
        ['Chạm "Đồng ý".'],
      ],
    },
    {
      title: 'Đánh giá việc xử lý',
      pictures: 'rate',
      steps: [
        [openFromHome],
        ['Chạm một yêu cầu ghi "Hoàn Thành".'],
        ['Chạm "Đánh giá".'],
        [
          {
            text: 'Chọn số sao, ghi nhận xét, rồi chạm "Gửi đánh giá WH".',
            remark: 'Đánh giá đã gửi thì không sửa được nữa.',
          },
        ],
      ],
    },
    {
      title: 'Xử lý yêu cầu của cửa hàng',
      pictures: 'handle',
      steps: [
        [
          openFromHome,
          {
            text: 'Chạm yêu cầu cần xử lý.',
            remark: 'Chạm "Yêu Cầu Mới" ở trên để chỉ xem những yêu cầu chưa ai tiếp nhận.',
          },
        ],
        [
          'Chạm nút ba chấm ở góc trên bên phải, rồi chạm "Tiếp nhận".',
          {
            text: 'Chọn thời gian dự kiến thực hiện, rồi chạm "Tiếp nhận".',
            remark: 'Cửa hàng được thông báo.',
          },
        ],
        [
          'Khi đã làm xong, mở lại yêu cầu, chạm nút ba chấm, rồi chạm "Hoàn Thành".',
          'Thêm ảnh kết quả và chi phí nếu có, rồi chạm "Xác nhận".',
        ],
      ],
    },
    {
      title: 'Lọc danh sách',
      pictures: 'search',
      steps: [
        [openFromHome],
        ['Chạm nút lọc cạnh ô tìm kiếm.'],
        [
          {
            text: 'Chọn loại yêu cầu, cửa hàng hoặc ngày gửi, rồi chạm "Lọc dữ liệu".',
            remark: 'Lần sau mở lại, danh sách vẫn được lọc như vậy. Chạm "Xoá lọc" để xem tất cả.',
          },
        ],
      ],
    },
  ],
});
