import { fireEvent, render, screen } from '@testing-library/react-native';

import { Coverable } from './layers/Coverable';
import { Text } from './Text';
import { Touchable } from './Touchable';

test.each([
  ['a second tap on its button', 500, 150, 0],
  ['a tap elsewhere', 560, 150, 1],
  ['a tap a while later', 500, 500, 1],
])('what lay below a dialog hears %s as often as it is meant', async (_, pageY, pause, presses) => {
  const onUrgent = jest.fn();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  const draw = (isOpen: boolean) => (
    <>
      <Coverable isCovered={isOpen}>
        <Touchable onPress={onUrgent}>
          <Text>Gấp</Text>
        </Touchable>
      </Coverable>
      <Touchable onPress={() => {}}>
        <Text>OK</Text>
      </Touchable>
    </>
  );
  const tap = (text: string, y: number) =>
    fireEvent.press(screen.getByText(text), { nativeEvent: { pageX: 206, pageY: y } });

  await render(draw(true));
  await tap('OK', 500);
  await screen.rerender(draw(false));
  clock.mockReturnValue(Date.now() + pause);
  await tap('Gấp', pageY);
  expect(onUrgent).toHaveBeenCalledTimes(presses);
  clock.mockRestore();
});
