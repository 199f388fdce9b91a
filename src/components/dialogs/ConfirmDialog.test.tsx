import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { withFinger } from '../../../jest/withFinger';
import { Touchable } from '../Touchable';
import { ConfirmDialog } from './ConfirmDialog';

const finger = withFinger();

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

it.each([
  ['the second of the two taps that opened it', 150, 0],
  ['a tap a while later', 300, 1],
])('is answered by %s as often as that is meant', (_, pause, answers) => {
  const cancel = jest.fn();
  function Leave() {
    const [isAsking, setIsAsking] = useState(false);
    return (
      <>
        <Touchable label="Huỷ đơn" onPress={() => setIsAsking(true)} />
        {isAsking ? <ConfirmDialog onBtnRightPress={cancel} /> : null}
      </>
    );
  }
  render(<Leave />);
  finger.tap(screen.getByLabelText('Huỷ đơn'));
  finger.wait(pause);
  finger.tap(screen.getByText('Đồng ý'));
  expect(cancel).toHaveBeenCalledTimes(answers);
});
