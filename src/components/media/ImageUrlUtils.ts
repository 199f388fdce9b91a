import { MEDIA_URL } from '@/config/settings';

export const ImageUrlUtils = {
  /** The address of a picture's sized variant: "_s" and "_m" stand before its extension. */
  getUrl: <Url extends string | null | undefined>(url: Url, suffix: string) =>
    url && url.length > 4 ? `${url.slice(0, -4)}${suffix}${url.slice(-4)}` : url,

  /** The address of a picture of point-of-sale material. */
  getUrlPOSM: (path: string) => `${MEDIA_URL}${path}`,
};
