import { fireEvent, render, screen } from '@testing-library/react-native';

import { Coverable } from '../layers/Coverable';
import { Touchable } from '../Touchable';
import { Slider } from './Slider';

const at = (pageX: number, pageY: number) => ({ nativeEvent: { pageX, pageY, locationX: pageX } });

test.each([
  ['a tap', [[128, 20]], [6]],
  ['a drag along the track', [[14, 20], [71, 24], [128, 60]], [3.5, 6]], // prettier-ignore
  ['a page that is scrolled over it', [[128, 20], [130, 60], [180, 90]], []], // prettier-ignore
])('%s sets what it should', (_, [first, ...moves], values) => {
  const set = jest.fn<void, [number]>();
  render(<Slider label="Điểm" value={1} minimumValue={1} maximumValue={11} onValueChange={set} />);
  const slider = screen.getByLabelText('Điểm');
  fireEvent(slider, 'layout', { nativeEvent: { layout: { width: 256 } } });

  const touch = [first!, ...moves].map(([x, y]) => at(x!, y!));
  fireEvent(slider, 'responderGrant', touch[0]);
  touch.slice(1).forEach((move) => fireEvent(slider, 'responderMove', move));
  fireEvent(slider, 'responderRelease', touch.at(-1));
  expect(set.mock.calls.flat()).toEqual(values);
});

test('the second of two taps on a dialog above it sets nothing', async () => {
  const set = jest.fn();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  const draw = (isOpen: boolean) => (
    <>
      <Coverable isCovered={isOpen}>
        <Slider label="Điểm" value={1} minimumValue={1} maximumValue={11} onValueChange={set} />
      </Coverable>
      <Touchable label="Đóng" onPress={() => {}} />
    </>
  );
  await render(draw(true));
  const slider = screen.getByLabelText('Điểm', { includeHiddenElements: true });
  await fireEvent(slider, 'layout', { nativeEvent: { layout: { width: 256 } } });
  await fireEvent.press(screen.getByLabelText('Đóng'), at(128, 20));
  await screen.rerender(draw(false));
  for (const event of ['responderGrant', 'responderRelease']) await fireEvent(slider, event, at(128, 20));
  expect(set).not.toHaveBeenCalled();

  clock.mockReturnValue(Date.now() + 500);
  for (const event of ['responderGrant', 'responderRelease']) await fireEvent(slider, event, at(128, 20));
  expect(set).toHaveBeenCalledWith(6);
  clock.mockRestore();
});
