/** A browser keeps nothing of services that a page could take away. */
export const forgetWebCookies = () => {};
