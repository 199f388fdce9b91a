import { ExpectedFailure } from '@/platform/ExpectedFailure';

const reported = new Set<string | undefined>();
let tellLog: (fault: Error) => void = () => {};

/** The app names its log when it starts. The way there has failures of its own, which end here too. */
export function reportFaultsTo(log: typeof tellLog) {
  tellLog = log;
}

/**
 * To be told of every error that ends as words on the screen, where a fault of the app would pass for one of the network.
 * What comes again with each drawing is reported once.
 */
export function reportFault(error: unknown) {
  if (!(error instanceof Error) || error instanceof ExpectedFailure || reported.has(error.stack)) return;
  reported.add(error.stack);
  console.error(error);
  // The tests hear of it here.
  if (typeof reportError === 'function') reportError(error);
  tellLog(error);
}
