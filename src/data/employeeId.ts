import { storage } from '@/platform/storage';

/** Whose phone this is: who is signed in, or was last. */
export function employeeId(): string | undefined {
  try {
    return (JSON.parse(storage.get('user') ?? '{}') as { employee_id?: string }).employee_id;
  } catch {
    return undefined;
  }
}
