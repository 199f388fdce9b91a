import { actions } from '@/store/actions';

import type { TicketKind } from '../TicketKind';
import { hotline } from './hotline';

/** What customers ask for goes the hotline's way, under a name and in a list of its own. No products belong to it. */
export const customerService: TicketKind = {
  ...hotline,
  name: 'customerService',
  opens: {
    form: actions.navRequestCreateCS,
    detail: actions.navRequestDetailCS,
    receive: actions.navRequestInformCS,
    complete: actions.navRequestCompleteCS,
    categories: actions.navCategoryCS,
  },
  list: { ...hotline.list, title: 'CS Request', filterTitle: 'Lọc dữ liệu CS', filterStartsEmpty: false },
  category: { ...hotline.category, title: 'Chọn yêu cầu CS' },
  form: { ...hotline.form, title: 'Soạn yêu cầu CS' },
  detail: {
    title: 'Chi tiết yêu cầu CS',
    addressing: 'gửi yêu cầu',
    hasPosition: true,
    mayAct: hotline.detail.mayAct,
  },
  receive: { title: 'Tiếp nhận yêu cầu CS', startsWithRating: true },
  complete: { title: 'Hoàn thành yêu cầu CS', photosWithin: 500, emptyNote: '' },
  rating: { ...hotline.rating, button: 'Gửi đánh giá CS' },
};
