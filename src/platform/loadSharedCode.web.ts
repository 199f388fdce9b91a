let loading: Promise<void> | undefined;

function load(address: string) {
  return new Promise<void>((resolve, reject) => {
    const script = document.createElement('script');
    script.src = address;
    script.onload = () => resolve();
    script.onerror = () => {
      loading = undefined;
      reject(new Error('The code of the screens could not be loaded'));
    };
    document.head.append(script);
  });
}

/**
 * What several screens share. The built page only names it (`scripts/nameSharedCode.ts`), so that it doesn't hold up
 * the first screen; the dev server gives it with each screen.
 */
export function loadSharedCode(): Promise<void> {
  const address = document.querySelector<HTMLMetaElement>('meta[name=shared-code]')?.content;
  loading ??= address ? load(address) : Promise.resolve();
  return loading;
}

addEventListener('load', () => setTimeout(() => loadSharedCode().catch(() => {}), 200));
