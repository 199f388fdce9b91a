import { fireEvent, render, screen } from '@testing-library/react-native';

import { ConfirmDialog } from './ConfirmDialog';

it('asks with words of its own where it is given none', () => {
  render(<ConfirmDialog title="" />);
  ['Xác nhận', 'Bạn có chắc chắn về điều này?', 'Hủy', 'Đồng ý'].forEach((text) => screen.getByText(text));
});

it('does what its screen means by the answer now, not when the question came up', () => {
  const [then, now] = [jest.fn(), jest.fn()];
  const { rerender } = render(<ConfirmDialog onBtnRightPress={then} />);
  rerender(<ConfirmDialog onBtnRightPress={now} />);
  fireEvent.press(screen.getByText('Đồng ý'));
  expect(then).not.toHaveBeenCalled();
  expect(now).toHaveBeenCalled();
});
