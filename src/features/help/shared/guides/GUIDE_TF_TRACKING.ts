import { writeGuide } from './writeGuide';

export const GUIDE_TF_TRACKING = writeGuide({
  module_name: 'TF tracking',
  des_1: 'Bạn theo dõi các phiếu chuyển hàng (TF) đến và đi khỏi cửa hàng.',
  pictures: 'tf_tracking',
  sections: [
    {
      title: 'Xem hàng sắp về',
      pictures: 'coming',
      steps: [
        ['Ở trang chủ, chạm "Xem thêm", rồi chạm "TF tracking".'],
        [
          {
            text: 'Chạm phiếu cần xem.',
            remark: 'Danh sách có các phiếu đang trên đường về cửa hàng của bạn.',
          },
        ],
        [
          {
            text: 'Xem phiếu đã đến bước nào và có những sản phẩm gì.',
            remark: 'Sản phẩm bị gạch ngang là sản phẩm không được giao.',
          },
        ],
      ],
    },
    {
      title: 'Xem lại các phiếu vừa qua',
      pictures: 'history',
      steps: [['Chạm "Lịch sử".'], ['Chạm một ngày để mở các phiếu của ngày đó.']],
    },
    {
      title: 'Tìm phiếu bằng mã hoặc sản phẩm',
      pictures: 'find',
      steps: [
        ['Chạm nút mã vạch ở góc trên bên phải.'],
        [
          {
            text: 'Quét mã trên phiếu để mở phiếu, hoặc quét sản phẩm để xem các phiếu có sản phẩm đó.',
            remark: 'Không quét được thì chạm ô tìm kiếm và nhập mã phiếu hoặc tên sản phẩm.',
          },
        ],
      ],
    },
  ],
});
