/*
 * Signs employees in and out and changes their passwords. Each handler goes through the sessions
 * of the world: login checks the password before a session is opened, logout ends the session of
 * the call's token, and a password change needs the current password first.
 */
import { defineFeature } from '../../defineFeature';
import { Refusal } from '../../replies';
import type { World } from '../../world/createWorld';
import type { Employee } from '../../world/employees';

interface Credentials {
  employee_id: string;
  password: string;
}

interface PasswordChange {
  email_or_id: string;
  current_password: string;
  new_password: string;
}

/** What the gateway answers to every kind of sign-in. */
export const signedIn = (world: World, employee: Employee) => ({
  data: {
    access_token: world.sessions.open(employee),
    ecomerce_access_token: `commerce-${employee.employee_id}`,
    ecomerce_refresh_token: `commerce-refresh-${employee.employee_id}`,
    ecomerce_token_id: employee.employee_id,
    employee: { employee_id: employee.employee_id, email: employee.email },
  },
});

export default defineFeature((world) => ({
  publicRest: {
    'POST /gateway/users/login': ({ employee_id, password }: Credentials) => {
      const employee = world.findEmployee(employee_id);
      // An unknown id and a wrong password get the same 401 reply, so the caller can't tell which
      // of the two failed.
      if (!employee || !world.sessions.hasPassword(employee, password)) {
        throw new Refusal('Tài khoản hoặc mật khẩu không chính xác', 401);
      }
      return signedIn(world, employee);
    },
  },
  mutation: {
    erpLogout: (_, { token }) => {
      world.sessions.end(token);
      return true;
    },
    erpUserChangePassword: (change: PasswordChange) => {
      const employee = world.findEmployee(change.email_or_id);
      // This check comes before setPassword, so a refused change leaves the old password in force.
      if (!employee || !world.sessions.hasPassword(employee, change.current_password)) {
        throw new Refusal('Mật khẩu hiện tại không đúng');
      }
      world.sessions.setPassword(employee, change.new_password);
      return true;
    },
  },
}));
