/** A prescription's products are known by their place on the paper. */
export const productNumbers = Array.from({ length: 10 }, (_, index) => index + 1);

/** Stands in a mark where else the reason stands why the product was not sold. */
export const SOLD = -1;

interface ProductMark {
  item: number;
  value: number;
}

/** What became of each product. A number carries one mark at most. */
export interface ProductMarks {
  /** In the order in which they were made. */
  marks: readonly ProductMark[];
  /** The reasons that are chosen, the one whose numbers changed last at the end. */
  reasons: readonly number[];
}

export const noMarks: ProductMarks = { marks: [], reasons: [] };

/** Whether a number can be marked here, or unmarked: nothing else holds it. */
export const isFree = ({ marks }: ProductMarks, item: number, value: number) =>
  marks.every((mark) => mark.item !== item || mark.value === value);

export const itemsOf = ({ marks }: ProductMarks, value: number) =>
  marks.filter((mark) => mark.value === value).map(({ item }) => item);

export function toggleItem({ marks, reasons }: ProductMarks, item: number, value: number): ProductMarks {
  const others = marks.filter((mark) => mark.item !== item);
  return {
    marks: others.length < marks.length ? others : [...others, { item, value }],
    reasons: reasons.includes(value) ? [...reasons.filter((reason) => reason !== value), value] : reasons,
  };
}

/** A reason that is no longer chosen keeps its numbers, and has them when it is chosen again. */
export const toggleReason = ({ marks, reasons }: ProductMarks, value: number): ProductMarks => ({
  marks,
  reasons: reasons.includes(value) ? reasons.filter((reason) => reason !== value) : [...reasons, value],
});

export const failReasonsOf = (marks: ProductMarks) =>
  marks.reasons
    .map((reason) => ({ fail_reason: reason, fail_items: itemsOf(marks, reason) }))
    .filter(({ fail_items }) => fail_items.length > 0);
