/** The browser's back button and Escape stand in for the phone's back button. */
export function onHardwareBack(listener: () => boolean): () => void {
  const guard = () => history.pushState('app', '');
  const onPop = () => {
    if (listener()) guard();
    else history.back();
  };
  const onKey = (event: KeyboardEvent) => {
    if (event.key === 'Escape' && !event.defaultPrevented) listener();
  };
  if (history.state !== 'app') guard();
  addEventListener('popstate', onPop);
  addEventListener('keydown', onKey);
  return () => {
    removeEventListener('popstate', onPop);
    removeEventListener('keydown', onKey);
  };
}

export const leaveApp = () => location.replace('about:blank');
