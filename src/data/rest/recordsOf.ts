import type { RestAnswer } from '@/store/RestAnswer';

import { ServiceError } from '../ServiceError';
import { restResult, saysCode200 } from './restResult';

/** The one record of an answer, from a service that reports success by the code 200. */
export async function recordOf<RecordType>(answer: Promise<RestAnswer>): Promise<RecordType> {
  const { record } = await restResult<RecordType>(answer, saysCode200);
  if (!record) throw new ServiceError();
  return record;
}

/** The same for a list; an answer without one is an empty list. */
export const recordsOf = async <Row>(answer: Promise<RestAnswer>): Promise<readonly Row[]> =>
  (await restResult<Row>(answer, saysCode200)).records ?? [];

/** One page of a list, as `usePagedList` takes it, with how many records there are in all. */
export async function countedPage<Row>(answer: Promise<RestAnswer>) {
  const { records, pagination } = await restResult<Row>(answer, saysCode200);
  return { records, beside: pagination?.total_records ?? 0 };
}
