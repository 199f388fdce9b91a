import { screen } from '@testing-library/react-native';

import { openPage } from '../../../jest/openScreen';
import type { GuideData } from './GuideData';
import { ScreenFrame } from './ScreenFrame';

const guide: GuideData = { module_name: 'Hàng cận date', des_1: '', data: [] };

it('opens the guide of the screen, and closes the screen', async () => {
  const app = await openPage(<ScreenFrame title="Lịch sử cận date" guide={guide} />);

  expect(screen.getByRole('header')).toHaveTextContent('Lịch sử cận date');
  await app.tap('Hướng dẫn');
  expect(app.topRoute()).toMatchObject({ routeName: 'GUIDE_SCREEN', params: { data: guide } });
  await app.goBack();

  await app.tap('Đóng');
  expect(app.openRoutes()).toEqual(['Home']);
});

it('leaves the way out to a right view of the screen', async () => {
  await openPage(<ScreenFrame title="Lịch sử" guide={guide} rightView={<></>} />);
  expect(screen.queryByRole('button')).toBeNull();
});
