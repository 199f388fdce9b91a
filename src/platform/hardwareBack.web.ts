const listeners: (() => boolean)[] = [];

/** As on a phone, the listener that came last is asked first. */
const press = () => listeners.toReversed().some((listener) => listener());

const guard = () => history.pushState('app', '');

function onPop() {
  if (press()) guard();
  else history.back();
}

/** Hears of the key before the text fields do, which pass none on. */
function onKey(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.isComposing) return;
  event.stopPropagation();
  press();
}

/** The browser's back button and Escape stand in for the phone's back button. */
export function onHardwareBack(listener: () => boolean): () => void {
  if (listeners.length === 0) {
    if (history.state !== 'app') guard();
    addEventListener('popstate', onPop);
    addEventListener('keydown', onKey, true);
  }
  listeners.push(listener);
  return () => {
    listeners.splice(listeners.indexOf(listener), 1);
    if (listeners.length > 0) return;
    removeEventListener('popstate', onPop);
    removeEventListener('keydown', onKey, true);
  };
}

export const leaveApp = () => location.replace('about:blank');
