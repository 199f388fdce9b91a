/** Whether a page comes from this machine, as the app's does. Any other that a developer has open must not call. */
export function isOwnOrigin(origin: string, url: string) {
  const thisMachine = ['localhost', '127.0.0.1', new URL(url).hostname];
  // A page without an origin of its own says "null".
  return URL.canParse(origin) && thisMachine.includes(new URL(origin).hostname);
}
