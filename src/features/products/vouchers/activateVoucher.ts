/*
 * Activates one voucher by a GraphQL mutation and words the failures for the employee. The call
 * goes through `sendOnce` under a name made from the voucher's code. A lost answer gets its own
 * text, a refusal that may stem from an earlier lost try gets an addition, and other errors are
 * thrown on unchanged.
 */
import { graphql } from 'relay-runtime';

import type { CreateStoreActiveVoucherMutation } from '@/__generated__/CreateStoreActiveVoucherMutation.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { ifLost, isRefusal } from '@/data/NoAnswerError';
import { fingerprint } from '@/data/once/fingerprint';
import { mayBeDone, sendOnce } from '@/data/once/sendOnce';
import { messageOf, ServiceError } from '@/data/ServiceError';

const mutation = graphql`
  mutation CreateStoreActiveVoucherMutation($store_id: Int!, $code: String!, $phone: String) {
    createStoreActiveVoucher(store_id: $store_id, code: $code, phone: $phone)
  }
`;

type Voucher = CreateStoreActiveVoucherMutation['variables'];

async function activate(voucher: Voucher) {
  const answer = await runOperation<CreateStoreActiveVoucherMutation>(mutation, voucher);
  // An answer can arrive without an error and still be falsy; that counts as a failure too.
  if (!answer.createStoreActiveVoucher) throw new ServiceError('Đã xảy ra lỗi');
  return true;
}

export async function activateVoucher(voucher: Voucher) {
  // Made from the code alone, so a second try with another phone number is still matched with the
  // first.
  const name = `activation of voucher ${fingerprint(voucher.code)}`;
  try {
    // The service doesn't tell which vouchers are active.
    await sendOnce({
      name,
      content: null,
      send: () => activate(voucher),
      findDone: () => Promise.resolve(null),
    }).catch(
      ifLost(
        'Mất kết nối nên chưa rõ voucher đã được kích hoạt hay chưa. Vui lòng kiểm tra lại trước khi kích hoạt lần nữa.',
      ),
    );
  } catch (error) {
    // "Activated before" may be the employee's own work: the customer must not be sent away for it.
    throw isRefusal(error) && mayBeDone(name)
      ? new ServiceError(
          `${messageOf(error)}. Lần trước bị mất kết nối, nên có thể voucher đã được kích hoạt ở chính lần đó.`,
        )
      : error;
  }
}
