/*
 * Supplies the wording for the area pharmacist's check, judged like ASM QAQC but with findsStore
 * set to false.
 */
import { writeCheckGuide } from './writeCheckGuide';

export const GUIDE_ASP_QAQC = writeCheckGuide({
  tile: 'ASP QAQC',
  des_1: 'Dược sĩ khu vực kiểm tra chuyên môn và cách tư vấn tại cửa hàng.',
  pictures: 'asp_qaqc',
  judging: ['Chạm từng tiêu chí mà cửa hàng đã đạt. Tiêu chí không đánh dấu là chưa đạt.'],
  findsStore: false,
});
