import { act, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { forgetWebCookies } from './forgetWebCookies';
import { WebPage } from './WebPage';
import type { WebPageProps } from './WebPage.types';

const mockAnswer = jest.fn();
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({
  __esModule: true,
  default: { shouldStartLoadWithLockIdentifier: (...answer: unknown[]) => mockAnswer(...answer) },
}));

beforeEach(() => jest.clearAllMocks());

function open(props: Omit<WebPageProps, 'onError'>) {
  render(<WebPage onError={() => {}} {...props} />);
  const page = () => screen.root.children[0] as typeof screen.root;
  const mayLoad = (url: string, more = {}) => {
    const nativeEvent = { url, isTopFrame: true, navigationType: 'other', lockIdentifier: 1, ...more };
    act(() => page().props.onShouldStartLoadWithRequest({ nativeEvent }));
    return mockAnswer.mock.lastCall![0] as boolean;
  };
  return { page, mayLoad, request: () => page().props.newSource };
}

test('a page leads to other pages, and to no other app', () => {
  const openOther = jest.spyOn(Linking, 'openURL');
  const { page, mayLoad } = open({ source: { uri: 'https://a.vn' } });

  expect(mayLoad('https://b.vn/tin')).toBe(true);
  for (const url of ['intent://pay#Intent;end', 'tel:113', 'file:///data/app', 'javascript:alert(1)'])
    expect(mayLoad(url)).toBe(false);
  expect(openOther).not.toHaveBeenCalled();
  expect(page().props.messagingEnabled).toBe(false);
});

const credentials = {
  allowed: ['https://vp.vn', 'http://thu.vn:8080', ''],
  headers: { token: 'abc' },
  cookies: { user_token: 'abc' },
};

test.each([
  ['https://vp.vn/bi/149?mode=focus', true],
  ['https://VP.vn:443/bi', true],
  ['http://thu.vn:8080/kpi', true],
  ['http://vp.vn/bi', false],
  ['http://thu.vn/kpi', false],
  ['https://vp.vn.la.vn/bi', false],
  ['https://vp.vn@la.vn/bi', false],
  ['https://la.vn/https://vp.vn', false],
  ['vp.vn', false],
])('the credentials go to %s: %s', (uri, mayGo) => {
  const { request } = open({ source: { uri }, credentials });
  expect(request().headers).toEqual(
    mayGo
      ? [
          { name: 'token', value: 'abc' },
          { name: 'Cookie', value: 'user_token=abc' },
        ]
      : undefined,
  );
});

test('a redirect to elsewhere is followed without the credentials', () => {
  const { mayLoad, request } = open({ source: { uri: 'https://vp.vn/bi' }, credentials });
  expect(mayLoad('https://vp.vn/bi/149')).toBe(true);
  expect(mayLoad('https://bieu-do.vn/khung', { isTopFrame: false })).toBe(true);
  expect(mayLoad('https://dang-nhap.vn', { navigationType: 'formsubmit' })).toBe(true);
  expect(request().headers).toBeTruthy();

  expect(mayLoad('https://la.vn/?tu=vp.vn')).toBe(false);
  expect(request()).toEqual({ uri: 'https://la.vn/?tu=vp.vn' });
  expect(mayLoad('https://la.vn/?tu=vp.vn')).toBe(true);
});

test('a page that knows the user leaves no cookies behind', () => {
  open({ source: { uri: 'https://vp.vn/bi' } });
  screen.unmount();
  expect(forgetWebCookies).not.toHaveBeenCalled();

  open({ source: { uri: 'https://vp.vn/bi' }, credentials });
  expect(forgetWebCookies).not.toHaveBeenCalled();
  screen.unmount();
  expect(forgetWebCookies).toHaveBeenCalledTimes(1);
});
