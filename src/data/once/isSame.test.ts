import { isSame } from './isSame';

test.each([
  ['Đường  Lê Lợi ', 'đường lê lợi', true],
  ['0.30000000000000004', 0.3, true],
  // Less than a metre away, and three.
  [106.70366, 106.703664, true],
  [106.70366, 106.70369, false],
  [{ id: 5_000_001 }, { id: 5_000_002 }, false],
  [1_500_000_000, '1500001000', false],
  [null, '', true],
  [[], null, true],
  [0, null, false],
  [null, 0, false],
  ['2026-12-24T08:00:00+07:00', '2026-12-24 01:00:00Z', true],
  ['2026-12-24', '2026-12-25', false],
  ['2026-12-24', '2026-12-24T05:00:00.000Z', true],
  ['2026-12-24 (hẹn lại)', '2026-12-24 (đã huỷ)', false],
  ['0901', 901, true],
  ['P00004', 'P00005', false],
  [
    [
      { id: 2, n: 1 },
      { id: 1, n: 5, more: 'x' },
    ],
    [
      { id: 1, n: 5 },
      { id: 2, n: 1 },
    ],
    true,
  ],
  [[{ id: 1 }, { id: 1 }], [{ id: 1 }, { id: 2 }], false],
  [{ note: 'a', status: 1 }, { note: 'a' }, true],
  [undefined, { note: 'a' }, false],
])('%j holds %j: %s', (held, wanted, expected) => expect(isSame(held, wanted)).toBe(expected));
