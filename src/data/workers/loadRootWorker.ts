import { rootWorker } from './rootWorker';

type Run = (worker: typeof rootWorker) => void;

/** On a phone the workers' code is there, and they run at once. */
export const loadRootWorker = async (run: Run) => run(rootWorker);
