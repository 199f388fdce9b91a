import { Colors } from './theme/Colors';

export const ISSUE_OPEN = 0;
export const ISSUE_SOLVED = 1;

export const WRONG_PLACE = 1;
export const WRONG_QUANTITY = 2;

/** What can be wrong with a product at its place, and the button that records it. */
export const stockIssueTypes = [
  { value: WRONG_PLACE, name: 'SAI VỊ TRÍ', record: 'Ghi nhận sai vị trí', color: Colors.green_25_172_0 },
  { value: WRONG_QUANTITY, name: 'SAI SỐ LƯỢNG', record: 'Ghi nhận sai số lượng', color: Colors.blue },
] as const;

export type StockIssueType = (typeof stockIssueTypes)[number]['value'];

export const nameOfIssue = (type?: number | null) =>
  stockIssueTypes.find(({ value }) => value === type)?.name;
