import { hotlineStatusOf } from '@/config/hotlineStatus';
import { GUIDE_STORE_HOTLINE } from '@/features/help/shared/guides/GUIDE_STORE_HOTLINE';
import { actions } from '@/store/actions';

import { HotlineSections } from '../detail/HotlineSections';
import type { TicketKind } from '../TicketKind';
import { ifMayRate } from './mayAct';
import { categoryOfRequest, supportEdit, supportForm } from './supportTexts';

export const hotline: TicketKind = {
  name: 'hotline',
  subject: 'StoreSupportHotlineRequest',
  guide: GUIDE_STORE_HOTLINE,
  opens: {
    form: actions.navRequestCreateHotline,
    detail: actions.navRequestDetailHotline,
    receive: actions.navRequestInformHotline,
    complete: actions.navRequestCompleteHotline,
    categories: actions.navCategoryHotline,
  },
  list: {
    title: 'Store Support Hotline',
    searchHint: 'Nhập mã bảo trì cần tìm',
    statuses: [0, 1, 2, 3],
    filterTitle: 'Lọc dữ liệu Hotline',
    filtersByDay: true,
    filterStartsEmpty: true,
    asksToCreate: true,
  },
  category: { ...categoryOfRequest, title: 'Chọn yêu cầu Hotline' },
  form: { ...supportForm, title: 'Soạn yêu cầu Hotline' },
  prioritySection: 'store_support_hotline',
  detail: {
    title: 'Chi tiết yêu cầu Hotline',
    addressing: 'gửi yêu cầu',
    hasPosition: true,
    statusColorOf: (db_status) => hotlineStatusOf(db_status).color,
    Sections: HotlineSections,
    mayAct: ifMayRate,
  },
  receive: { title: 'Tiếp nhận yêu cầu Hotline', startsWithRating: false },
  complete: { title: 'Hoàn thành yêu cầu Hotline', photosWithin: 500 },
  edit: supportEdit,
  rating: { question: 'Bạn có hài lòng với Hotline Support ?', button: 'Gửi đánh giá Hotline' },
};
