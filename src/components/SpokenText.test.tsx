import { render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { InputTitle } from './inputs/InputTitle';
import { LoadFailed } from './lists/LoadFailed';

test('what is wrong with a field, and what could not be loaded, is said as soon as it stands there', () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockImplementation();
  const said = () => say.mock.calls.map(([text]) => text);
  render(<InputTitle title="Lý do" />);
  expect(said()).toEqual([]);
  screen.rerender(<InputTitle title="Lý do" error="Chưa nhập" />);
  render(<LoadFailed onRetry={() => {}} />);
  expect(said()).toEqual(['Lý do: Chưa nhập', 'Lỗi kết nối']);
});
