import { isSeen, onAppState } from './useIsForeground';

/**
 * Calls back when the app comes to the front after more than so many milliseconds. An Android is away for each photo and
 * each permission, too, and an iPhone when its notifications are pulled down.
 */
export function onReturn(after: number, callBack: () => void) {
  let leftAt: number | null = null;
  return onAppState(() => {
    if (!isSeen()) {
      leftAt ??= Date.now();
      return;
    }
    const wasAway = leftAt !== null && Date.now() - leftAt > after;
    leftAt = null;
    if (wasAway) callBack();
  });
}
