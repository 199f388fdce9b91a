let loading: Promise<void> | undefined;
let isHere = false;

/**
 * What several screens share. The built page only names it (`scripts/nameSharedCode.ts`), so that it doesn't hold up
 * the first screen; the dev server gives it with each screen.
 */
const addressOfSharedCode = () => document.querySelector<HTMLMetaElement>('meta[name=shared-code]')?.content;

function load(address: string) {
  return new Promise<void>((resolve, reject) => {
    const script = document.createElement('script');
    script.src = address;
    script.onload = () => {
      isHere = true;
      resolve();
    };
    script.onerror = () => {
      loading = undefined;
      reject(new Error('The code of the screens could not be loaded'));
    };
    document.head.append(script);
  });
}

export const isSharedCodeHere = () => isHere || !addressOfSharedCode();

export function loadSharedCode(): Promise<void> {
  const address = addressOfSharedCode();
  loading ??= address ? load(address) : Promise.resolve();
  return loading;
}

addEventListener('load', () => setTimeout(() => loadSharedCode().catch(() => {}), 200));
