import { openAddress } from '@/platform/openAddress';

/** Opens what a page has posted outside the app: a web address only, since any page may have written it. */
export function openWebAddress(text: string) {
  if (/^https?:\/\//i.test(text)) openAddress(text);
}
