/** What employees learn: programmes, each with its subjects in the order in which they are taught. */
export const programmes = [
  {
    code: 'HN',
    name: 'Hội nhập nhân viên mới',
    subjects: ['Nội quy và văn hóa công ty', 'Phần mềm bán hàng tại quầy', 'Phòng cháy chữa cháy'],
  },
  {
    code: 'DS',
    name: 'Dược sĩ tư vấn',
    subjects: [
      'Tư vấn thuốc không kê đơn',
      'Tương tác thuốc thường gặp',
      'Bảo quản thuốc theo GPP',
      'Tư vấn thuốc tim mạch',
      'Dinh dưỡng cho mẹ và bé',
      'Chăm sóc da và dược mỹ phẩm',
    ],
  },
  {
    code: 'KH',
    name: 'Chăm sóc khách hàng',
    subjects: ['Giao tiếp tại quầy', 'Xử lý khiếu nại', 'Chăm sóc khách hàng thân thiết'],
  },
  {
    code: 'QL',
    name: 'Quản lý cửa hàng',
    subjects: ['Quản lý tồn kho và hàng cận date', 'Xếp ca và quản lý nhân viên', 'Đọc báo cáo doanh thu'],
  },
] as const;

export const ONBOARDING = 'HN';
export const FOR_MANAGERS = 'QL';
