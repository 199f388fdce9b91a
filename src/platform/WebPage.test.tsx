import { act, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';

import { askToLoad, nativePage } from '../../jest/webView';
import { forgetWebCookies } from './forgetWebCookies';
import { WebPage } from './WebPage';
import type { WebPageProps } from './WebPage.types';

beforeEach(() => jest.clearAllMocks());

const open = (props: Omit<WebPageProps, 'onError'>) => void render(<WebPage onError={() => {}} {...props} />);
const request = () => nativePage().props.newSource as { uri: string; headers?: object };

test('a page leads to other pages, and to no other app', () => {
  const openOther = jest.spyOn(Linking, 'openURL');
  open({ source: { uri: 'https://a.vn' } });

  expect(askToLoad('https://b.vn/tin')).toBe(true);
  for (const url of ['intent://pay#Intent;end', 'tel:113', 'file:///data/app', 'javascript:alert(1)'])
    expect(askToLoad(url)).toBe(false);
  expect(openOther).not.toHaveBeenCalled();
  expect(nativePage().props.messagingEnabled).toBe(false);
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
  open({ source: { uri }, credentials });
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
  open({ source: { uri: 'https://vp.vn/bi' }, credentials });
  expect(askToLoad('https://vp.vn/bi/149')).toBe(true);
  expect(request().headers).toBeTruthy();

  expect(askToLoad('https://la.vn/?tu=vp.vn')).toBe(false);
  expect(request()).toEqual({ uri: 'https://la.vn/?tu=vp.vn' });
  expect(askToLoad('https://la.vn/?tu=vp.vn')).toBe(true);
});

test('what the page itself leads to, or shows in a frame, never had the credentials', () => {
  open({ source: { uri: 'https://vp.vn/bi' }, credentials });
  expect(askToLoad('https://bieu-do.vn/khung', { isForMainFrame: false })).toBe(true);
  expect(askToLoad('https://tin.vn', { isRedirect: false })).toBe(true);
  expect(request().headers).toBeTruthy();
});

test.each([
  ['a redirect', { isTopFrame: true, navigationType: 'other' }, false],
  ['a frame', { isTopFrame: false, navigationType: 'other' }, true],
  ['a form', { isTopFrame: true, navigationType: 'formsubmit' }, true],
  ['what says nothing of itself', {}, false],
])('where the phone names no redirects: %s to elsewhere', (_, said, mayGo) => {
  open({ source: { uri: 'https://vp.vn/bi' }, credentials });
  const { onShouldStartLoadWithRequest } = screen.UNSAFE_getByType(WebView).props as WebViewProps;
  act(() => {
    expect(onShouldStartLoadWithRequest!({ url: 'https://la.vn', ...said } as never)).toBe(mayGo);
  });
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
