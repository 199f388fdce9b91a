import { writeGuide, type WrittenStep } from './writeGuide';

interface CheckGuide {
  /** The tile on the home screen. */
  tile: string;
  des_1: string;
  pictures: string;
  /** How a criterion is judged: one text for each picture. */
  judging: WrittenStep;
  /** Whether the check looks for the store itself; else home does. */
  findsStore?: boolean;
}

/** All checks of a store begin, end and are looked up in the same way. */
export function writeCheckGuide({ tile, des_1, pictures, judging, findsStore = true }: CheckGuide) {
  const openFromHome = {
    text: `Ở trang chủ, chạm "${tile}".`,
    remark: 'Nếu không thấy, chạm "Xem thêm" trước.',
    picture: 'check/step_11',
  };
  return writeGuide({
    module_name: tile,
    des_1,
    pictures,
    sections: [
      {
        title: 'Kiểm tra một cửa hàng',
        pictures: 'check',
        steps: [
          [openFromHome],
          findsStore
            ? [
                'Chạm nút bút chì.',
                'Nếu đây không phải cửa hàng bạn đang đứng, chạm "Cập nhật cửa hàng".',
                'Khi đã đúng cửa hàng, chạm "Bắt đầu".',
              ]
            : [
                'Chạm nút bút chì.',
                {
                  text: 'Nếu đây là cửa hàng bạn đang đứng, chạm "Bắt đầu".',
                  remark: 'Nếu không phải, chạm "Huỷ", rồi về trang chủ và chạm "CẬP NHẬT".',
                },
              ],
          [
            ...judging,
            {
              text: 'Tắt những tiêu chí không áp dụng cho cửa hàng này.',
              remark:
                'Mọi điều bạn ghi được giữ lại ngay. Nếu phải dừng giữa chừng, trong ngày hôm đó bạn chạm "Tiếp tục" để làm tiếp.',
            },
          ],
          [
            'Đi hết các tiêu chí rồi, chạm "Lưu".',
            {
              text: 'Xem lại, thêm ghi chú chung nếu cần, rồi chạm dấu tích.',
              remark: 'Khi ứng dụng báo "QAQC Thành công", kết quả đã được lưu.',
            },
          ],
        ],
      },
      {
        title: 'Xem lại một lượt kiểm tra',
        pictures: 'view',
        steps: [
          [openFromHome],
          [
            {
              text: 'Chạm lượt kiểm tra muốn xem.',
              remark: 'Bạn có thể tìm theo mã, hoặc lọc theo cửa hàng bằng nút bên cạnh ô tìm.',
            },
            'Chạm một mục để xem kết quả và ghi chú.',
          ],
        ],
      },
    ],
  });
}
