import { render, screen } from '@testing-library/react-native';

import { ZoomableImage } from './ZoomableImage';

test('says that a photo can’t be shown when the service keeps no address of it', () => {
  const page = { width: 400, height: 800, angle: 0, onZoom: () => {}, onSwipeDown: () => {} };
  render(<ZoomableImage uri="" {...page} />);
  expect(screen.getByText('Không thể hiển thị ảnh')).toBeOnTheScreen();
});
