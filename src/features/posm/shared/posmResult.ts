import { restResult, type RestEnvelope } from '@/data/rest/restResult';
import type { RestAnswer } from '@/store/RestAnswer';

const saysOne = ({ success }: RestEnvelope & { success?: unknown }) => Number(success) === 1;

/** What the POSM service tells of one thing; an empty record where it knows nothing. */
export const posmRecord = async <Data extends object>(call: Promise<RestAnswer>) =>
  (await restResult(call, saysOne)) as Partial<Data>;

/** What the POSM service lists, all at once. */
export async function posmList<Row>(call: Promise<RestAnswer>): Promise<readonly Row[]> {
  const rows: unknown = await restResult(call, saysOne);
  return Array.isArray(rows) ? (rows as Row[]) : [];
}
