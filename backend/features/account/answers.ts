import { defineFeature } from '../../defineFeature';
import { Refusal } from '../../replies';
import { signedIn } from '../signIn/answers';
import { createDirectory } from './directory';

export default defineFeature((world) => {
  const directory = createDirectory(world);
  return {
    publicRest: {
      ...directory.answers,
      'POST /gateway/users/azure-login': ({ code }: { code: string }) => {
        const employee = directory.employeeOf(code);
        if (!employee) throw new Refusal('Tài khoản hoặc mật khẩu không chính xác', 401);
        return signedIn(world, employee);
      },
    },
  };
});
