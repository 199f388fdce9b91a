import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useImperativeHandle } from 'react';
import type * as Native from 'react-native';

import { MapView } from './MapView';
import type { MapHandle } from './MapView.types';

const mockEaseTo = jest.fn();
const mockUseHandle = useImperativeHandle;

jest.unmock('./MapView');
jest.mock('@maplibre/maplibre-react-native', () => ({
  Map: jest.requireActual<typeof Native>('react-native').View,
  Camera: function Camera({ ref }: { ref: React.Ref<object> }) {
    mockUseHandle(ref, () => ({ easeTo: mockEaseTo }));
    return null;
  },
}));

const style = { styleUrl: 'https://maps.test/style.json', start: { latitude: 10.77, longitude: 106.69 } };

test('a map goes where it was sent before it was there', () => {
  const map = createRef<MapHandle>();
  render(<MapView ref={map} {...style} />);
  map.current!.moveTo({ latitude: 21.03, longitude: 105.85 });
  expect(mockEaseTo).not.toHaveBeenCalled();
  fireEvent(screen.root, 'didFinishLoadingStyle');
  expect(mockEaseTo).toHaveBeenCalledWith(expect.objectContaining({ center: [105.85, 21.03] }));
});

test('a map that is there stays when the phone finds no newer style for it', () => {
  const onFail = jest.fn();
  const map = () => <MapView {...style} onFail={onFail} />;
  render(map());
  fireEvent(screen.root, 'didFailLoadingMap');
  expect(onFail).toHaveBeenCalledTimes(1);

  render(map());
  fireEvent(screen.root, 'didFinishLoadingStyle');
  fireEvent(screen.root, 'didFailLoadingMap');
  expect(onFail).toHaveBeenCalledTimes(1);
});
