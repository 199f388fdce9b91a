import { fontFiles } from './fontFiles';

/**
 * Over the network the typeface may come late: texts show at once in the browser's own until then.
 * The browser does this by itself, so the library that watches fonts load isn't started for it.
 */
const faces = Object.entries(fontFiles).map(
  ([name, uri]) => `@font-face{font-family:"${name}";src:url("${String(uri)}");font-display:swap}`,
);
const style = document.createElement('style');
style.textContent = faces.join('');
document.head.append(style);

export const useTypeface = () => true;
