import { appVersion } from '@/platform/device';
import { os } from '@/platform/os';

import { isAlreadyShown } from '../AlreadyShownError';
import { ServiceError } from '../ServiceError';
import { logNow } from './errorLogMonitor';

/** A fault in a timer may come again each second. */
const known = new Set<string>();

/** Tells the log service, once, what has gone wrong in the app itself. What a service says is no fault of it. */
export function logFault(fault: unknown) {
  if (fault instanceof ServiceError || isAlreadyShown(fault)) return;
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
