import { graphql } from 'relay-runtime';

import type { MaintainStoreQuery } from '@/__generated__/MaintainStoreQuery.graphql';
import { runOperation } from '@/data/graphql/runOperation';
import { ServiceError } from '@/data/ServiceError';

const query = graphql`
  query MaintainStoreQuery($code_like: String) {
    store(code_like: $code_like, page: 1, limit: 100, app: Employee) {
      db_id
      code
    }
  }
`;

/** A ticket names its store by the code alone, but is sent with the store's id. */
export async function storeIdOf(code?: string | null): Promise<number> {
  const { store } = await runOperation<MaintainStoreQuery>(query, { code_like: code });
  const id = code ? store?.find((each) => each?.code === code)?.db_id : null;
  if (!id) throw new ServiceError(`Không tìm thấy cửa hàng ${code ?? 'của yêu cầu này'}`);
  return id;
}
