import { afterPaint } from './afterPaint';
import {
  addBackListener,
  hasBackListeners,
  pressBack,
  type BackLevel,
  type BackListener,
} from './backListeners';

const guard = () => history.pushState('app', '');

function guardFirst() {
  if (history.state === 'app') return;
  guard();
  // A second press may come before the first one has been guarded against.
  guard();
}

function onPop() {
  if (pressBack()) guard();
  else history.back();
}

/** Hears of the key before the text fields do, which pass none on. */
function onKey(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.isComposing) return;
  event.stopPropagation();
  pressBack();
}

/** The browser's back button and Escape stand in for the phone's back button. */
export function onHardwareBack(listener: BackListener, level: BackLevel = 'screen'): () => void {
  if (!hasBackListeners()) {
    afterPaint(guardFirst);
    addEventListener('popstate', onPop);
    addEventListener('keydown', onKey, true);
  }
  const remove = addBackListener(listener, level);
  return () => {
    remove();
    if (hasBackListeners()) return;
    removeEventListener('popstate', onPop);
    removeEventListener('keydown', onKey, true);
  };
}

export const leaveApp = () => location.replace('about:blank');
