import { GUIDE_MAINTENANCE_APP } from '@/features/help/shared/guides/GUIDE_MAINTENANCE_APP';
import { actions } from '@/store/actions';

import type { TicketKind } from '../TicketKind';
import { MAINTENANCE_DEPARTMENT } from './MAINTENANCE_DEPARTMENT';
import { unlessClosed } from './mayAct';

export const maintenance: TicketKind = {
  name: 'maintenance',
  subject: 'StoreMaintenanceRequest',
  guide: GUIDE_MAINTENANCE_APP,
  opens: {
    form: actions.navRequestCreate,
    detail: actions.navRequestDetail,
    receive: actions.navRequestInform,
    complete: actions.navRequestComplete,
    categories: actions.navCategory,
  },
  list: {
    title: 'Bảo trì',
    searchHint: 'Nhập mã hoặc nội dung bảo trì cần tìm',
    // prettier-ignore
    suggestions: [
      'Máy lạnh', 'Cửa tự động', 'Cửa cuốn', 'Trần', 'Điện', 'Tủ thuốc', 'Tủ TPCN', 'Máy tính', 'Remote', 'Sàn',
      'Hư hỏng', 'Đèn', 'Mica', 'Hộp đèn', 'Bảng hiệu', 'Vệ sinh', 'Bậc thềm', 'Đèn led', 'Adapter', 'Chìa khóa',
      'Tủ điện', 'Cháy', 'Thay thế', 'Decal', 'Giấy phép', 'Bạt', 'Chiller', 'Tủ mát', 'Tủ kem', 'Kệ',
      'Đèn chữ thập', 'Đèn di động',
    ],
    statuses: [0, 1, 2, 3, 4],
    filterTitle: 'Lọc dữ liệu',
    filtersByDay: false,
    hasMaintainers: true,
    asksToCreate: false,
  },
  category: { title: 'Chọn phòng ban', hint: 'Chọn phòng ban' },
  form: {
    title: 'Soạn yêu cầu',
    categoryTitle: 'Bộ phận',
    categoryHint: 'Chọn bộ phận',
    categoryMissing: 'Vui lòng chọn bộ phận',
    needsPhoto: true,
    keepsLibrarySize: false,
    hasTransferCode: false,
    hasProducts: false,
  },
  detail: {
    title: 'Chi tiết yêu cầu',
    addressing: 'gửi đến bộ phận',
    hasPosition: true,
    mayAct: unlessClosed,
  },
  receive: {
    title: 'Tiếp nhận yêu cầu',
    suppliesFor: MAINTENANCE_DEPARTMENT,
    startsWithRating: false,
  },
  complete: { title: 'Hoàn thành yêu cầu', photosWithin: Infinity },
  edit: { title: 'Cập nhật Bộ phận', plannedTitle: 'Cập nhật Ngày xử lý' },
  rating: { question: 'Bạn có hài lòng với dịch vụ bảo trì ?', button: 'Gửi đánh giá' },
};
