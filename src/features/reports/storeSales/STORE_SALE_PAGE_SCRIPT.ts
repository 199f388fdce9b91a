/** Takes the back office's own header and footer from the page. */
export const STORE_SALE_PAGE_SCRIPT = `
[
  ['main-header', 'visibility', 'hidden'],
  ['content-wrapper', 'paddingTop', '20px'],
  ['main-footer', 'visibility', 'hidden'],
].forEach(function (change) {
  var part = document.getElementsByClassName(change[0])[0];
  if (part) part.style[change[1]] = change[2];
});`;
