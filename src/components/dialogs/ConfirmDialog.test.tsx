import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { Text } from '../Text';
import { Touchable } from '../Touchable';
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

it.each([
  ['the second of the two taps that opened it', 150, 0],
  ['a tap a while later', 500, 1],
])('is answered by %s as often as that is meant', async (_, pause, answers) => {
  const cancel = jest.fn();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + pause * 1000);
  function Leave() {
    const [isAsking, setIsAsking] = useState(false);
    return (
      <>
        <Touchable onPress={() => setIsAsking(true)}>
          <Text>Huỷ đơn</Text>
        </Touchable>
        {isAsking ? <ConfirmDialog onBtnRightPress={cancel} /> : null}
      </>
    );
  }
  const tap = (text: string) =>
    fireEvent.press(screen.getByText(text), { nativeEvent: { pageX: 364, pageY: 511 } });
  await render(<Leave />);
  await tap('Huỷ đơn');
  clock.mockReturnValue(Date.now() + pause);
  await tap('Đồng ý');
  expect(cancel).toHaveBeenCalledTimes(answers);
  clock.mockRestore();
});
