import { appVersion } from '@/platform/device';
import { ExpectedFailure } from '@/platform/ExpectedFailure';
import { os } from '@/platform/os';

import { logNow } from './errorLogMonitor';

/** A fault in a timer may come again each second. */
const known = new Set<string>();

/** Tells the log service, once, what has gone wrong in the app itself. */
export function logFault(fault: unknown) {
  if (fault instanceof ExpectedFailure) return;
  const { message, stack } = fault instanceof Error ? fault : { message: String(fault), stack: undefined };
  if (known.has(message)) return;
  known.add(message);
  logNow({
    level: 'App error',
    status_code: 0,
    method: '',
    path: `${os} ${appVersion}`,
    message,
    stack_trace: stack,
  });
}
