/** What the list of all classes can be narrowed to; `status` is what the service calls it. */
export const reviewStates = [
  { name: 'Chưa đánh giá', status: 0 },
  { name: 'Đã đánh giá', status: 1 },
] as const;

/** None stands for all. */
export type ReviewState = (typeof reviewStates)[number] | null;
