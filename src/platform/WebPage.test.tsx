import { render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { WebPage } from './WebPage';

const mockAnswer = jest.fn();
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({
  __esModule: true,
  default: { shouldStartLoadWithLockIdentifier: (...answer: unknown[]) => mockAnswer(...answer) },
}));

test('a page leads to other pages, and to no other app', () => {
  const openOther = jest.spyOn(Linking, 'openURL');
  render(<WebPage source={{ uri: 'https://a.vn' }} onError={() => {}} />);
  const page = screen.root.children[0] as typeof screen.root;
  const mayLoad = (url: string) => {
    page.props.onShouldStartLoadWithRequest({ nativeEvent: { url, lockIdentifier: 1 } });
    return mockAnswer.mock.lastCall[0] as boolean;
  };

  expect(mayLoad('https://b.vn/tin')).toBe(true);
  for (const url of ['intent://pay#Intent;end', 'tel:113', 'file:///data/app', 'javascript:alert(1)'])
    expect(mayLoad(url)).toBe(false);
  expect(openOther).not.toHaveBeenCalled();
  expect(page.props.messagingEnabled).toBe(false);
});
