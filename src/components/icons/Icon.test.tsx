import { render, screen } from '@testing-library/react-native';

import { Icon, type IconChoice } from './Icon';

test.each<IconChoice>([{ icon: 'yes' }, { materialIcon: 'check-circle' }])(
  'a screen reader says what %j means, where no text does',
  (glyph) => {
    render(<Icon {...glyph} label="Đã hoàn thành" />);
    expect(screen.getByRole('img', { name: 'Đã hoàn thành' })).toBeOnTheScreen();
  },
);
