import { fireEvent, screen } from '@testing-library/react-native';

import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';

withBackend();

it('finds a question among all topics, and opens its answer', async () => {
  const app = await openScreen('FAQ_CATEGORY_SCREEN');
  await app.type('Nhập nội dung', 'quen mat khau');
  fireEvent(screen.getByPlaceholderText('Nhập nội dung'), 'submitEditing');
  await app.tap('Tôi quên mật khẩu thì phải làm gì?');
  await app.see('BẠN KHÔNG TÌM THẤY CÂU TRẢ LỜI PHÙ HỢP?');
});
