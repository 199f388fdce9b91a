import { graphql } from 'relay-runtime';

import type { CreateStoreActiveVoucherMutation } from '@/__generated__/CreateStoreActiveVoucherMutation.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { ifLost } from '@/data/NoAnswerError';
import { ServiceError } from '@/data/ServiceError';

const mutation = graphql`
  mutation CreateStoreActiveVoucherMutation($store_id: Int!, $code: String!, $phone: String) {
    createStoreActiveVoucher(store_id: $store_id, code: $code, phone: $phone)
  }
`;

export async function activateVoucher(voucher: CreateStoreActiveVoucherMutation['variables']) {
  const answer = await runOperation<CreateStoreActiveVoucherMutation>(mutation, voucher).catch(
    ifLost(
      'Mất kết nối nên chưa rõ voucher đã được kích hoạt hay chưa. Vui lòng kiểm tra lại trước khi kích hoạt lần nữa.',
    ),
  );
  if (!answer.createStoreActiveVoucher) throw new ServiceError('Đã xảy ra lỗi');
}
