import { render, screen } from '@testing-library/react-native';

import { HotlineHistory } from './HotlineHistory';

test('a request that was not rated has no line for its rating', () => {
  render(<HotlineHistory ticket={{}} steps={[null]} />);
  expect(screen.toJSON()).toBeNull();
});

test('a step that the app has no word for keeps the one of the service', () => {
  const steps = [
    { db_status: 1, status: 'Đã Tiếp Nhận' },
    { db_status: 8, status: 'Đang giao hàng' },
  ];
  render(<HotlineHistory ticket={{}} steps={steps} />);
  expect(screen.getByText(/Đã Nhận/)).toBeTruthy();
  expect(screen.getByText(/Đang giao hàng/)).toBeTruthy();
});
