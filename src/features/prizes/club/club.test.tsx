import { screen } from '@testing-library/react-native';

import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';

withBackend();

test('the drafted list offers nothing to press, and the phone’s back button leaves it', async () => {
  const app = await openScreen('CustomerClubScreen');
  await app.see('Đăng ký mới');
  expect(screen.queryAllByRole('button')).toEqual([]);
  await app.goBack();
  expect(app.openRoutes()).not.toContain('CustomerClubScreen');
});

test('the drafted form holds what is typed and chosen', async () => {
  const app = await openScreen('CustomerClubRegisterScreen');
  await app.type('Họ và tên', 'Lê Thu Hà');
  await app.tap('Giới tính: Chọn');
  await app.tap('Female');
  await app.see('Giới tính: Female');
  expect(screen.getByLabelText('Họ và tên').props.value).toBe('Lê Thu Hà');
});
