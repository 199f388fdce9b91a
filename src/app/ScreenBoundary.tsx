import { Component, type ReactNode } from 'react';

import { loadable } from '@/components/loadable';
import { logFault } from '@/data/rest/logFault';

const BrokenScreen = loadable(async () => (await import('./BrokenScreen')).BrokenScreen);

interface Props {
  /** Whatever broke is tried again when another route comes on top. */
  routeKey?: string;
  /** What lies above the screens goes away when it breaks, and leaves them usable. */
  isOverlay?: boolean;
  children: ReactNode;
}

/** Keeps the fault of one screen to that screen: the others stay as they are, and it can be tried again. */
export class ScreenBoundary extends Component<Props, { isBroken: boolean }> {
  override state = { isBroken: false };

  static getDerivedStateFromError = () => ({ isBroken: true });

  override componentDidCatch(error: Error) {
    // A caught fault is still one: the browser tests hear of it here.
    if (typeof reportError === 'function') reportError(error);
    logFault(error);
  }

  override componentDidUpdate({ routeKey }: Props) {
    if (this.state.isBroken && routeKey !== this.props.routeKey) this.setState({ isBroken: false });
  }

  override render() {
    if (!this.state.isBroken) return this.props.children;
    if (this.props.isOverlay) return null;
    return <BrokenScreen onRetry={() => this.setState({ isBroken: false })} />;
  }
}
