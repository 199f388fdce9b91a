import { GUIDE_STORE_HOTLINE } from '@/features/help/shared/guides/GUIDE_STORE_HOTLINE';
import { actions } from '@/store/actions';

import type { TicketKind } from '../TicketKind';
import { categoryOfRequest, supportEdit, supportForm } from './supportTexts';

export const outOfStock: TicketKind = {
  name: 'outOfStock',
  subject: 'StoreReportOOSRequest',
  guide: GUIDE_STORE_HOTLINE,
  opens: {
    form: actions.navRequestCreateReportOOS,
    detail: actions.navRequestDetailReportOOS,
    receive: actions.navRequestInformReportOOS,
    complete: actions.navRequestCompleteReportOOS,
    categories: actions.navCategoryReportOOS,
  },
  list: {
    title: 'Report OOS',
    searchHint: 'Nhập mã report cần tìm',
    statuses: [0, 1, 2, 3],
    filterTitle: 'Lọc dữ liệu Report OOS',
    filtersByDay: true,
    asksToCreate: true,
  },
  category: { ...categoryOfRequest, title: 'Chọn yêu cầu ReportOOS' },
  form: { ...supportForm, title: 'Soạn yêu cầu Report OOS', hasProducts: true },
  prioritySection: 'store_report_oos',
  detail: {
    title: 'Chi tiết Report OOS',
    addressing: 'gửi yêu cầu',
    hasPosition: false,
    mayAct: () => true,
  },
  receive: { title: 'Tiếp nhận yêu cầu ReportOOS', startsWithRating: true },
  complete: { title: 'Hoàn thành yêu cầu ReportOOS', photosWithin: 500, emptyNote: '' },
  edit: supportEdit,
  rating: { question: 'Bạn có hài lòng với ReportOOS Support ?', button: 'Gửi đánh giá ReportOOS' },
};
