import { defineFeature } from '../../defineFeature';
import { pageOf, Refusal } from '../../replies';
import type { Employee } from '../../world/employees';
import { signedIn } from '../signIn/answers';
import { createDirectory } from './directory';
import { page } from './pages';
import { allDepartments, documentsOf, profileFields } from './people';

/** The one-time code that comes to every company address. */
export const EMAIL_CODE = '123456';

interface Page {
  page?: number;
  limit?: number;
}

interface PasswordChange {
  username: string;
  old_password: string;
  new_password: string;
}

const refusal = (message: string) => ({ is_success: 0, message });

export default defineFeature((world) => {
  const directory = createDirectory(world);
  /** Who has asked for a code and not confirmed it yet. */
  const unverified = new Set<Employee>();
  return {
    query: {
      erpUserEmailVerify: (_, { employee }) => ({ ...employee, verified: !unverified.has(employee) }),
      department: ({ page: number = 1, limit }: Page) =>
        pageOf(allDepartments(), { page: number - 1, limit }),
      employeeDocument: (
        { page: number = 1, limit, sub_type_like = '' }: Page & { sub_type_like?: string },
        { employee },
      ) => {
        const wanted = sub_type_like.toLowerCase();
        const found = documentsOf(world, employee).filter(({ sub_type_description }) =>
          sub_type_description.toLowerCase().includes(wanted),
        );
        return pageOf(found, { page: number - 1, limit });
      },
    },
    mutation: {
      createErpUserEmailVerify: ({ email }: { email?: string | null }, { employee }) => {
        if (email) unverified.add(employee);
        return true;
      },
      verifyErpUserEmailVerify: ({ otp }: { otp: string }, { employee }) => {
        if (otp !== EMAIL_CODE || !unverified.delete(employee)) throw new Refusal('Mã OTP không đúng');
        return true;
      },
      erpUserUpdateAvatar: (_, { employee, files }) => {
        const [picture] = files;
        if (!picture) throw new Refusal('Thiếu ảnh đại diện');
        employee.avatar = picture.url;
        return true;
      },
    },
    types: { User: profileFields },
    publicRest: {
      ...directory.answers,
      'POST /gateway/users/azure-login': ({ code }: { code: string }) => {
        const employee = directory.employeeOf(code);
        if (!employee) throw new Refusal('Tài khoản hoặc mật khẩu không chính xác', 401);
        return signedIn(world, employee);
      },
      'POST /digital/change-pass-employee': ({ username, old_password, new_password }: PasswordChange) => {
        const employee = world.findEmployee(username);
        if (!employee || !world.sessions.hasPassword(employee, old_password)) {
          return refusal('Mã nhân viên hoặc mật khẩu không đúng');
        }
        world.sessions.setPassword(employee, new_password);
        return { is_success: 1 };
      },
      'GET /privacy': () => page('<h1>Chính sách bảo mật</h1><p>Trang mẫu của máy chủ cục bộ.</p>'),
    },
  };
});
