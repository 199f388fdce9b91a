import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';

import { withFinger } from '../../../jest/withFinger';
import { Coverable } from '../layers/Coverable';
import { Touchable } from '../Touchable';
import { Slider } from './Slider';

const finger = withFinger();

const at = (pageX: number, pageY: number, locationX = pageX) => ({
  nativeEvent: { pageX, pageY, locationX },
});
/** The part of a slider that a finger touches. */
const touched = (slider: ReactTestInstance) => slider.children[0] as ReactTestInstance;

test.each([
  ['a tap', [[128, 20]], [6], false],
  // An Android tells of a finger that has left the slider where it is on what lies below.
  ['a drag along the track', [[14, 20], [71, 24], [128, 60, 20]], [3.5, 6], false], // prettier-ignore
  ['a page that is scrolled over it', [[128, 20], [130, 60], [180, 90]], [], true], // prettier-ignore
])('%s sets what it should', (_, [first, ...moves], values, isPageMoved) => {
  const set = jest.fn<void, [number]>();
  render(<Slider label="Điểm" value={1} minimumValue={1} maximumValue={11} onValueChange={set} />);
  const slider = screen.getByLabelText('Điểm');
  fireEvent(slider, 'layout', { nativeEvent: { layout: { width: 256 } } });

  const touch = [first!, ...moves].map(([x, y, place]) => at(x!, y!, place));
  const keepsListsAway = touched(slider).props.onResponderGrant(touch[0]) as boolean;
  touch.slice(1).forEach((move) => fireEvent(touched(slider), 'responderMove', move));
  const givesItBack = slider.props.onMoveShouldSetResponder(touch.at(-1)) as boolean;
  fireEvent(touched(slider), 'responderRelease', touch.at(-1));
  expect(set.mock.calls.flat()).toEqual(values);
  expect([keepsListsAway, givesItBack]).toEqual([true, isPageMoved]);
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
    ['responderGrant', 'responderRelease'].forEach((name) => fireEvent(touched(slider), name, at(128, 20)));

  finger.tap(screen.getByLabelText('Đóng'), [128, 20]);
  screen.rerender(draw(false));
  tap();
  expect(set).not.toHaveBeenCalled();
  finger.wait(300);
  tap();
  expect(set).toHaveBeenCalledWith(6);
});
