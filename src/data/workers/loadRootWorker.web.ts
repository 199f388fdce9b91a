import type { rootWorker } from './rootWorker';

type Run = (worker: typeof rootWorker) => void;

/** In the browser the workers' code is loaded when it is first needed. */
export const loadRootWorker = async (run: Run) => run((await import('./rootWorker')).rootWorker);
