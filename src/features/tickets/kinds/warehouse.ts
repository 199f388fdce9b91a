import { GUIDE_WARE_HOUSE_TLQ } from '@/features/help/shared/guides/GUIDE_WARE_HOUSE_TLQ';
import { actions } from '@/store/actions';

import type { TicketKind } from '../TicketKind';
import { unlessClosed } from './mayAct';
import { categoryOfRequest, supportEdit, supportForm } from './supportTexts';

export const warehouse: TicketKind = {
  name: 'warehouse',
  subject: 'WarehouseIssueRequest',
  guide: GUIDE_WARE_HOUSE_TLQ,
  opens: {
    form: actions.navRequestCreateWH,
    detail: actions.navRequestDetailWH,
    receive: actions.navRequestInformWH,
    complete: actions.navRequestCompleteWH,
    categories: actions.navCategoryWH,
  },
  list: {
    title: 'Bảo trì WH',
    searchHint: 'Nhập mã bảo trì cần tìm',
    statuses: [0, 1, 2, 3],
    filterTitle: 'Lọc dữ liệu WH',
    filtersByDay: true,
    asksToCreate: false,
  },
  category: { ...categoryOfRequest, title: 'Chọn yêu cầu WH' },
  form: { ...supportForm, title: 'Soạn yêu cầu WH' },
  detail: {
    title: 'Chi tiết yêu cầu WH',
    addressing: 'gửi yêu cầu',
    hasPosition: true,
    mayAct: unlessClosed,
  },
  receive: { title: 'Tiếp nhận yêu cầu WH', startsWithRating: false },
  complete: { title: 'Hoàn thành yêu cầu WH', photosWithin: 500 },
  edit: supportEdit,
  rating: { question: 'Bạn có hài lòng với dịch vụ bảo trì ?', button: 'Gửi đánh giá WH' },
};
