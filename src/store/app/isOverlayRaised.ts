import type { AppState } from './appSlice';

/** Whether something runs, or a message waits for its answer, above the whole app. */
export const isOverlayRaised = ({ showLoading, busy }: AppState) => showLoading || busy.length > 0;
