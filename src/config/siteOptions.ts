/** The kinds of store that a site can become. */
export const STORE_TYPE = ['Pharmacy', 'Drugstore', 'Super Drugstore'] as const;

/** Whose VAT the rent includes. */
export const INCLUDE_VAT = ['Corporate', 'Individual'] as const;

/** What can be done with a site in the list. */
export const ACTIONS_SITE = [
  { id: 1, icon: 'tooltip-edit', text: 'Chỉnh sửa mặt bằng' },
  { id: 2, icon: 'assistant', text: 'Đánh giá mặt bằng' },
  { id: 3, icon: 'check', text: 'Approve' },
  { id: 4, icon: 'close', text: 'Reject' },
] as const;

/** The steps that a site goes through, as the service knows them. */
export const DATA_FILTER_SITE = [
  { title: 'Tất cả', key: 'ALL' },
  { title: 'New', key: 'NEW' },
  { title: 'Site Leader', key: 'SITE_LEADER' },
  { title: 'ASM', key: 'ASM' },
  { title: 'Finance', key: 'FINANCE' },
  { title: 'CBDO', key: 'CBDO' },
  { title: 'ROD', key: 'ROD' },
  { title: 'CEO', key: 'CEO' },
  { title: 'Reject', key: 'REJECT' },
  { title: 'Approved', key: 'APPROVED' },
] as const;
