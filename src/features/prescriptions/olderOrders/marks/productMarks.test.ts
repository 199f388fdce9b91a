/*
 * Pins down how marks and chosen reasons change together, and what `failReasonsOf` makes of them.
 */
import { failReasonsOf, isFree, itemsOf, noMarks, SOLD, toggleItem, toggleReason } from './productMarks';

const [MISSING, EXPENSIVE] = [1, 4];

test('a reason that is given up keeps its numbers until it is chosen again', () => {
  const chosen = toggleItem(toggleReason(noMarks, MISSING), 7, MISSING);
  const givenUp = toggleReason(chosen, MISSING);
  expect(failReasonsOf(givenUp)).toEqual([]);
  // The 7 still carries its mark though the reason is not chosen, so it cannot be marked as sold
  // meanwhile.
  expect(isFree(givenUp, 7, SOLD)).toBe(false);
  expect(failReasonsOf(toggleReason(givenUp, MISSING))).toEqual([{ fail_reason: MISSING, fail_items: [7] }]);
});

test('numbers stand in the order of their marking, and the reason changed last comes last', () => {
  const reasons = toggleReason(toggleReason(noMarks, MISSING), EXPENSIVE);
  // The second 5 takes its mark away again. The reasons go from [1, 4] to [4, 1] when 4 is marked
  // as missing, and back to [1, 4] with the next change under EXPENSIVE.
  const marks = [
    [9, SOLD],
    [2, SOLD],
    [5, EXPENSIVE],
    [4, MISSING],
    [5, EXPENSIVE],
    [6, EXPENSIVE],
  ] as const;
  const marked = marks.reduce((held, [item, value]) => toggleItem(held, item, value), reasons);
  expect(itemsOf(marked, SOLD)).toEqual([9, 2]);
  expect(failReasonsOf(marked)).toEqual([
    { fail_reason: MISSING, fail_items: [4] },
    { fail_reason: EXPENSIVE, fail_items: [6] },
  ]);
});
