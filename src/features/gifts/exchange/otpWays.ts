import { graphql } from 'relay-runtime';

import type { EmployeeCreateCustomerVerifyCodeMutation } from '@/__generated__/EmployeeCreateCustomerVerifyCodeMutation.graphql';
import { operation } from '@/data/graphql/operation';

/** How a one-time code reaches the customer. With neither flag it is a text message. */
export const otpWays = [
  { label: 'Notification OTP', voice: false, notify: true },
  { label: 'Voice OTP', voice: true, notify: false },
  { label: 'SMS OTP', voice: false, notify: false },
] as const;

export const sendCustomerCode = operation<EmployeeCreateCustomerVerifyCodeMutation>(graphql`
  mutation EmployeeCreateCustomerVerifyCodeMutation($user_id: Int!, $voice: Boolean, $notify: Boolean) {
    employeeCreateCustomerVerifyCode(user_id: $user_id, voice: $voice, notify: $notify)
  }
`);
