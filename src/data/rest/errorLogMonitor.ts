import dayjs from 'dayjs';

import { API_LOG_URL, serviceKeys } from '@/config/settings';
import type { RestAnswer } from '@/store/RestAnswer';

import { employeeId } from '../employeeId';
import { createRestClient } from './createRestClient';

export interface AppErrorLog {
  level: string;
  type: 'EmployeeAppException';
  service: 'employee-app';
  trace_id: string;
  status_code: number;
  method: string;
  path: string;
  message?: string;
  stack_trace?: string;
  time: string;
}

export const logClient = createRestClient(API_LOG_URL, {
  postCredential: { Authorization: serviceKeys.AUTHORIZATION },
});

/** Sends one record to the log service. Nobody waits for it, and a lost record is lost. */
export const LogApi = (record: AppErrorLog) =>
  void logClient.post({ query: '/collectors', variables: record });

/** Reports something that has happened right now, to whoever has this phone. */
export function logNow(what: Omit<AppErrorLog, 'type' | 'service' | 'trace_id' | 'time'>) {
  const time = dayjs().format('YYYY-MM-DDTHH:mm:ss[Z]');
  const employee = employeeId();
  LogApi({
    ...what,
    type: 'EmployeeAppException',
    service: 'employee-app',
    trace_id: employee ? `${employee}-${time}` : time,
    time,
  });
}

/** Reports every answer but 200 and 201. The answer itself goes on to its caller untouched. */
export const errorLogMonitor =
  ({ level, source }: { level: string; source: 'meta' | 'errors' }) =>
  ({ status, data, request }: RestAnswer) => {
    if (!status || status === 200 || status === 201) return;
    const body = (data ?? {}) as { meta?: { message?: string }; errors?: unknown };
    const details = JSON.stringify(body[source]);
    logNow({
      level,
      status_code: status,
      method: request.method,
      path: `${request.baseAddress}${request.path}`,
      message: source === 'meta' ? body.meta?.message : details,
      stack_trace: details,
    });
  };
