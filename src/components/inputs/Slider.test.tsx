import { fireEvent, render, screen } from '@testing-library/react-native';

import { withFinger } from '../../../jest/withFinger';
import { Coverable } from '../layers/Coverable';
import { Touchable } from '../Touchable';
import { Slider } from './Slider';

const finger = withFinger();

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

test('the second of two taps on a dialog above it sets nothing', () => {
  const set = jest.fn();
  const draw = (isOpen: boolean) => (
    <>
      <Coverable isCovered={isOpen}>
        <Slider label="Điểm" value={1} minimumValue={1} maximumValue={11} onValueChange={set} />
      </Coverable>
      <Touchable label="Đóng" onPress={() => {}} />
    </>
  );
  render(draw(true));
  const slider = screen.getByLabelText('Điểm', { includeHiddenElements: true });
  fireEvent(slider, 'layout', { nativeEvent: { layout: { width: 256 } } });
  const tap = () =>
    ['responderGrant', 'responderRelease'].forEach((name) => fireEvent(slider, name, at(128, 20)));

  finger.tap(screen.getByLabelText('Đóng'), [128, 20]);
  screen.rerender(draw(false));
  tap();
  expect(set).not.toHaveBeenCalled();
  finger.wait(300);
  tap();
  expect(set).toHaveBeenCalledWith(6);
});
