const BOUGHT = 'Khách mua thuốc';
const NOT_BOUGHT = 'Khách không mua thuốc';

/** What can have become of a prescription. */
export const orderTypes = [
  { value: 1, label: 'Bán đủ đơn', with_receipt_id: true, group_name: BOUGHT },
  { value: 2, label: 'Bán một phần đơn', with_receipt_id: true, group_name: BOUGHT },
  { value: 3, label: 'Nhà thuốc hết hàng', with_receipt_id: false, group_name: NOT_BOUGHT },
  { value: 4, label: 'Khách hỏi giá', with_receipt_id: false, group_name: NOT_BOUGHT },
  { value: 5, label: 'Khách nhờ tư vấn đơn', with_receipt_id: false, group_name: null },
].map((type) => ({
  ...type,
  id: `PrescriptionOrderType-${type.value}`,
  label_in_group: type.group_name && type.label,
}));

export const failReasons = [
  'Hết hàng',
  'Nhà thuốc không kinh doanh',
  'Khách còn thuốc ở nhà',
  'Khách thấy giá cao',
].map((label, index) => ({ id: `PrescriptionOrderFailReason-${index + 1}`, value: index + 1, label }));
