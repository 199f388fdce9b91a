import { scaleOf } from './scaleOf';

it.each([
  [[], [0, 1]],
  [
    [0, 0],
    [0, 1],
  ],
  [
    [5, 5, 12],
    [0, 5, 10, 15],
  ],
  [[3], [0, 1, 2, 3]],
  [[100], [0, 50, 100]],
  [[1234567], [0, 500000, 1000000, 1500000]],
])('marks %j at %j', (values, marks) => {
  expect(scaleOf(values)).toEqual(marks);
});
