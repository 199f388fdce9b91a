/** What sets the kinds of request tickets apart: the word in their operations' names, and what they are about. */
export const ticketKinds = {
  maintenance: {
    subject: 'StoreMaintenanceRequest',
    code: 'BT',
    topics: {
      'Hành Chính': ['Bảng hiệu bị bong chữ, cần dán lại', 'Hết mực in hoá đơn, xin cấp thêm'],
      'Bảo Trì': [
        'Máy lạnh quầy thuốc chảy nước, không lạnh',
        'Cửa cuốn kẹt giữa chừng, không đóng được',
        'Đèn chữ thập trước cửa hàng không sáng',
        'Tủ mát báo 12 độ, thuốc cần bảo quản lạnh',
        'Ổ điện cạnh quầy thu ngân bị cháy xém',
      ],
      Marketing: ['Hộp đèn quảng cáo ở cửa không sáng', 'Poster ở kệ đầu dãy bị rách'],
      'Công Nghệ Thông Tin': ['Máy tính quầy 2 không khởi động', 'Máy quét mã vạch không nhận'],
    },
  },
  warehouse: {
    subject: 'WarehouseIssueRequest',
    code: 'WH',
    topics: {
      'Giao thiếu hàng': ['Phiếu chuyển ghi 10 hộp, nhận được 8 hộp', 'Thiếu một thùng sữa so với phiếu'],
      'Hàng hư hỏng': ['Thùng hàng bị ướt, 3 hộp không bán được', 'Chai siro vỡ khi mở thùng'],
      'Giao nhầm hàng': ['Nhận nhầm hàng của cửa hàng bên cạnh'],
      'Điều chuyển hàng': ['ITRF10482236|Hàng đã nhận nhưng phiếu chưa hoàn tất trên máy'],
    },
  },
  hotline: {
    subject: 'StoreSupportHotlineRequest',
    code: 'HL',
    topics: {
      'Chăm sóc khách hàng': ['Khách cần xuất lại hoá đơn hôm qua', 'Khách hỏi đổi sản phẩm đã mở hộp'],
      'Ngành hàng': ['Khách đặt 5 hộp, cửa hàng chỉ còn 1 hộp', 'Giá trên kệ khác giá trên máy'],
      'Kế toán': ['Khách chuyển khoản hai lần cho một đơn'],
      'Điều chuyển hàng': ['ITRF10481907|Cửa hàng gửi nhầm lô, xin huỷ phiếu chuyển'],
    },
  },
  outOfStock: {
    subject: 'StoreReportOOSRequest',
    code: 'OOS',
    topics: {
      'Hết hàng': ['Sản phẩm bán chạy đã hết ba ngày', 'Khách hỏi nhiều nhưng kho không còn'],
      'Cần tăng định mức': ['Định mức tối đa thấp hơn sức bán một tuần'],
    },
  },
} as const;

export type TicketKind = keyof typeof ticketKinds;

/** The topic whose requests name a transfer, and its number on test back ends. */
export const transferTopic = { name: 'Điều chuyển hàng', db_id: 9 };
