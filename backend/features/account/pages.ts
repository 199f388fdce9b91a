import { html } from '../../replies';
import type { Employee } from '../../world/employees';

const escape = (text: string) => text.replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);

export const page = (body: string) =>
  html(`<!doctype html>
<html lang="vi">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Talvenoria</title>
<link rel="icon" href="data:,">
<style>
  body { margin: 0; padding: 24px; font: 16px/1.5 system-ui, sans-serif; color: #30333a; background: #f4f4f6 }
  main { max-width: 400px; margin: auto; padding: 24px; border-radius: 12px; background: #fff }
  h1 { margin: 0 0 16px; font-size: 22px }
  label { display: block; margin-top: 12px }
  input, button { box-sizing: border-box; width: 100%; min-height: 48px; margin-top: 4px; padding: 8px 12px;
    border: 1px solid #c9ccd3; border-radius: 8px; font: inherit; background: #fff }
  button { margin-top: 16px; border-color: #3268ad; color: #3268ad }
  button.main { color: #fff; background: #3268ad }
  .error { color: #c62828 }
</style>
<main>${body}</main>
</html>`);

/** Where the employee signs in. The form goes to the page's own address, with all that the app asked for. */
export function signInPage(people: readonly Employee[], error = '') {
  const known = people.map(({ email, position }) => `<option value="${escape(email)}">${escape(position)}`);
  return page(`
<h1>Đăng nhập danh bạ công ty</h1>
${error && `<p class="error" role="alert">${escape(error)}</p>`}
<form method="post">
  <label>Địa chỉ email <input name="email" type="email" list="people" autofocus></label>
  <datalist id="people">${known.join('')}</datalist>
  <label>Mật khẩu <input name="password" type="password"></label>
  <button class="main" name="answer" value="allow">Đăng nhập</button>
  <button name="answer" value="deny">Từ chối</button>
</form>`);
}

export const refusalPage = (reason: string) => page(`<h1>Không thể đăng nhập</h1><p>${escape(reason)}</p>`);
export const signedOutPage = () => page('<h1>Bạn đã đăng xuất</h1>');
