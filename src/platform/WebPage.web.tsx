import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { mayKnowUser } from './pageRequest';
import type { PageCredentials, WebPageProps } from './WebPage.types';

const refusal = `<!doctype html><p style="margin: 35vh 40px; font: 16px sans-serif; text-align: center">
  Trình duyệt không đăng nhập được vào trang này. Vui lòng xem trang bằng ứng dụng trên điện thoại.</p>`;

/**
 * A browser's frame sends no headers, so the page is fetched. Cookies can be set for the app's own host alone, and
 * other hosts have to let the app in; where they don't, the page says so.
 */
async function fetchPage(uri: string, { headers, cookies = {} }: PageCredentials): Promise<string> {
  const { origin, pathname } = new URL(uri);
  const isOwnHost = origin === location.origin;
  const names = Object.keys(cookies);
  if (names.length > 0 && !isOwnHost) return refusal;

  const setCookies = (more = '') =>
    names.forEach(
      (name) => (document.cookie = `${name}=${cookies[name]}; path=${pathname}; samesite=strict${more}`),
    );
  setCookies();
  try {
    // A redirect would take the headers along.
    const answer = await fetch(uri, { headers, redirect: 'error', cache: 'no-store' });
    return await answer.text();
  } catch (error) {
    if (isOwnHost) throw error;
    return refusal;
  } finally {
    setCookies('; max-age=0');
  }
}

/** Gives a page of text its address, the way to post messages that it has on a phone, and the script. */
function framed(html: string, uri: string, script = '') {
  const base = uri && `<base href="${new URL(uri).href}">`;
  const bridge = `<script>ReactNativeWebView = { postMessage: (text) => parent.postMessage(String(text), '*') }</script>`;
  return `${html.replace(/^(\s*<!doctype[^>]*>)?/i, (start) => start + base + bridge)}<script>${script}</script>`;
}

/**
 * The sandbox gives the page an origin of its own: it can't reach the app around it. Nor does the app reach into a
 * page that the frame loads by itself: there the script doesn't run, and a failure stays unknown.
 */
export function WebPage({
  source,
  credentials,
  script,
  onMessage,
  onLoadStart,
  onLoadEnd,
  onError,
}: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const uri = 'uri' in source ? source.uri : '';
  const isFetched = credentials !== undefined && mayKnowUser(uri, credentials);
  const [fetched, setFetched] = useState({ uri: '', html: '' });

  const start = useEffectEvent(() => {
    onLoadStart?.();
    return isFetched ? fetchPage(uri, credentials) : undefined;
  });
  const fail = useEffectEvent((error: unknown) => onError(String(error)));
  useEffect(() => {
    let isWanted = true;
    start()?.then(
      (html) => isWanted && setFetched({ uri, html }),
      (error) => isWanted && fail(error),
    );
    return () => {
      isWanted = false;
    };
  }, [uri]);

  const hear = useEffectEvent(({ source: sender, data }: MessageEvent) => {
    if (sender === frame.current?.contentWindow && typeof data === 'string') onMessage?.(data);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => hear(event);
    addEventListener('message', listener);
    return () => removeEventListener('message', listener);
  }, []);

  function content() {
    if ('html' in source) return { srcDoc: framed(source.html, '', script) };
    if (!isFetched) return { src: uri };
    return fetched.uri === uri ? { srcDoc: framed(fetched.html, uri, script) } : null;
  }

  const page = content();
  return (
    page && (
      <iframe
        ref={frame}
        title="Nội dung"
        {...page}
        sandbox="allow-scripts allow-forms"
        referrerPolicy="no-referrer"
        onLoad={onLoadEnd}
        style={{ flex: 1, border: 0 }}
      />
    )
  );
}
