import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';

import type { Employee } from './employees';

/** Every employee's password until they change it. */
export const PASSWORD = '123456';

/**
 * Who is signed in, by token. A token carries its own proof, so a restart with the same key
 * (which happens whenever the back end's code is edited) signs nobody out.
 */
export function createSessions(
  employees: readonly Employee[],
  key: string = randomBytes(32).toString('hex'),
) {
  const ended = new Set<string>();
  const ownPasswords = new Map<Employee, string>();
  const proofOf = (claim: string) => createHmac('sha256', key).update(claim).digest();

  return {
    hasPassword: (employee: Employee, password: string) =>
      password === (ownPasswords.get(employee) ?? PASSWORD),
    setPassword: (employee: Employee, password: string) => void ownPasswords.set(employee, password),
    open(employee: Employee) {
      const claim = `${employee.employee_id}.${randomBytes(8).toString('hex')}`;
      return `${claim}.${proofOf(claim).toString('hex')}`;
    },
    employeeOf(token: string) {
      const [employeeId = '', nonce, proof = ''] = token.split('.');
      const given = Buffer.from(proof, 'hex');
      const expected = proofOf(`${employeeId}.${nonce}`);
      const isGenuine = given.length === expected.length && timingSafeEqual(given, expected);
      if (!isGenuine || ended.has(token)) return undefined;
      return employees.find((employee) => employee.employee_id === employeeId);
    },
    end: (token: string) => void ended.add(token),
  };
}
