import { fireEvent, render, screen } from '@testing-library/react-native';
import type * as Native from 'react-native';

import { MapView } from './MapView';

jest.unmock('./MapView');
jest.mock('@maplibre/maplibre-react-native', () => ({
  Map: jest.requireActual<typeof Native>('react-native').View,
  Camera: () => null,
}));

test('a map that is there stays when the phone finds no newer style for it', () => {
  const onFail = jest.fn();
  const map = () => (
    <MapView
      styleUrl="https://maps.test/style.json"
      start={{ latitude: 10.77, longitude: 106.69 }}
      onFail={onFail}
    />
  );
  render(map());
  fireEvent(screen.root, 'didFailLoadingMap');
  expect(onFail).toHaveBeenCalledTimes(1);

  render(map());
  fireEvent(screen.root, 'didFinishLoadingStyle');
  fireEvent(screen.root, 'didFailLoadingMap');
  expect(onFail).toHaveBeenCalledTimes(1);
});
