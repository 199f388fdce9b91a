import { graphql } from 'relay-runtime';

import type { EmailIsVerifiedQuery } from '@/__generated__/EmailIsVerifiedQuery.graphql';
import type { VerifyErpUserEmailVerifyMutation } from '@/__generated__/VerifyErpUserEmailVerifyMutation.graphql';
import { postOperation } from '@/data/graphql/postOperation';
import { hasRun } from '@/data/once/hasRun';
import { sendOnce } from '@/data/once/sendOnce';

/** The record store would keep the code, so this goes past it. */
const verify = postOperation<VerifyErpUserEmailVerifyMutation>(graphql`
  mutation VerifyErpUserEmailVerifyMutation($otp: String!) {
    verifyErpUserEmailVerify(otp: $otp)
  }
`);

const emailCheck = postOperation<EmailIsVerifiedQuery>(graphql`
  query EmailIsVerifiedQuery {
    erpUserEmailVerify {
      verified
    }
  }
`);

/** A code is good for once. Whoever has asked for one counts as not verified until it is confirmed. */
export const verifyEmailCode = (otp: string) =>
  sendOnce<true>({
    name: 'confirmation of the own e-mail address',
    // Not even a fingerprint of the code is kept.
    content: null,
    send: async () => hasRun(await verify({ otp })),
    findDone: async () => (await emailCheck({})).erpUserEmailVerify?.verified || null,
  });
