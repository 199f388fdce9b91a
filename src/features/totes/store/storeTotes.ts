import { resultOf, sendOnce, type Work } from '@/data/once/sendOnce';
import { sharedMutations } from '@/data/sharedMutations';
import { sharedQueries } from '@/data/sharedQueries';
import { GUIDE_SCAN_TOTE } from '@/features/help/shared/guides/GUIDE_SCAN_TOTE';
import { actions } from '@/store/actions';
import type { ToteScanEntry } from '@/store/totes/transposterSlice';

import { alreadyThere, type Given, type RefusedTote, type Taken, type ToteWork } from '../scan/ToteWork';
import { isSealBarcode } from './isSealBarcode';

interface StoreRules {
  /** False until the store has said whether it scans seals. */
  isKnown: boolean;
  /** Every plastic tote that arrives is scanned with its seal. */
  hasSeals: boolean;
}

const TOTE_THEN_SEAL = 'Vui lòng scan theo thứ tự scan tote xong scan seal';
export const RULES_UNKNOWN = 'Chưa biết cửa hàng này có quét seal hay không, nên chưa thể nhập tote.';
const TYPE_TOTE_THEN_SEAL = 'Vui lòng nhập mã theo thứ tự nhập tote xong seal';

/** A carton goes without a seal. */
const awaitsSeal = (last?: ToteScanEntry) =>
  last !== undefined && !last.seal_number && !last.tote_id.startsWith('C');

function takeWithSeal(code: string, { entries, isTyped }: Given<ToteScanEntry>): Taken<ToteScanEntry> {
  const last = entries.at(-1);
  const isSealDue = awaitsSeal(last);
  const isDouble = entries.some(({ tote_id }) => tote_id === code);
  if (isTyped && isDouble) return { notice: alreadyThere(code) };
  if (isSealDue !== isSealBarcode(code))
    return { obstacle: isSealDue && !isTyped ? TOTE_THEN_SEAL : TYPE_TOTE_THEN_SEAL };
  if (isDouble) return { notice: alreadyThere(code) };
  return {
    entries:
      last && isSealDue
        ? [...entries.slice(0, -1), { ...last, seal_number: code }]
        : [...entries, { tote_id: code }],
  };
}

const inputOf = ({ tote_id, seal_number }: ToteScanEntry) =>
  seal_number ? { tote_id, seal_number } : { tote_id };
const idsOf = (totes?: readonly { readonly tote_id: string }[] | null) =>
  (totes ?? []).map(({ tote_id }) => tote_id);

interface Sent {
  store_code: string;
  tote_list: readonly ReturnType<typeof inputOf>[];
}

/** The service names the totes that it refuses. */
const NONE_REFUSED: readonly RefusedTote[] = [];

function scanIn(sent: Sent, ids: readonly string[]): Work<readonly RefusedTote[]> {
  const { store_code } = sent;
  const onTheirWay = async () => {
    const { storeScanInToteListQuery: list } = await sharedQueries.storeScanInToteListQuery({ store_code });
    return list && idsOf(list.totes).filter((id) => ids.includes(id));
  };
  return {
    name: `scan-in of totes ${ids.join()} at ${store_code}`,
    content: sent.tote_list,
    begin: async () => (await onTheirWay()) ?? [],
    // One that neither was on its way nor lies here may have been refused. Those of an earlier sending lie here.
    async findDone(before) {
      const coming = await onTheirWay();
      if (coming?.length) return null;
      const { storeScanOutToteListQuery: here } = await sharedQueries.storeScanOutToteListQuery({
        store_code,
      });
      // Where the service keeps no list of what comes, only what lies here has arrived.
      const arrived = [...idsOf(here), ...(coming ? (before as readonly string[]) : [])];
      return ids.every((id) => arrived.includes(id)) ? NONE_REFUSED : null;
    },
    send: async () => (await sharedMutations.storeScanInTote(sent)).StoreScanInTote,
  };
}

const scanOut = (sent: Sent, ids: readonly string[]): Work<readonly RefusedTote[]> => ({
  name: `scan-out of totes ${ids.join()} at ${sent.store_code}`,
  content: sent.tote_list,
  async findDone() {
    const { store_code } = sent;
    const { storeTotesScanedQuery: held } = await sharedQueries.storeTotesScanedQuery({ store_code });
    const scanned = idsOf(held?.totes);
    return ids.every((id) => scanned.includes(id)) ? NONE_REFUSED : null;
  },
  send: async () => (await sharedMutations.storeScanOutTote(sent)).storeScanOutTote,
});

/** Totes that a transporter brings to a store, and those that the store gives back. */
export const storeTotes = ({ isKnown, hasSeals }: StoreRules): ToteWork<ToteScanEntry> => ({
  guide: GUIDE_SCAN_TOTE,
  titles: { in: 'Barcode Nhập Hàng', out: 'Barcode Xuất Hàng' },
  choices: { in: 'Nhập hàng', out: 'Xuất hàng' },
  listsIn: ({ transposter }) => transposter,
  save: (direction, entries) =>
    direction === 'in'
      ? actions.setListBarCodeToteIn({ barcodesIn: entries })
      : actions.setListBarCodeToteOut({ barcodesOut: entries }),
  codeOf: ({ tote_id }) => tote_id,
  describe: ({ tote_id, seal_number }, direction) => ({
    note: direction === 'in' ? 'NHẬP KHO' : 'XUẤT KHO',
    code: `Tote id: ${tote_id}`,
    seal: seal_number && `Seal number: ${seal_number}`,
  }),

  take(code, given) {
    if (given.direction === 'in' && hasSeals) return takeWithSeal(code, given);
    const isDouble = given.entries.some(({ tote_id }) => tote_id === code);
    return isDouble ? { notice: alreadyThere(code) } : { entries: [...given.entries, { tote_id: code }] };
  },

  missing(entries, direction) {
    if (direction === 'out') return undefined;
    if (!isKnown) return RULES_UNKNOWN;
    return hasSeals && awaitsSeal(entries.at(-1)) ? TOTE_THEN_SEAL : undefined;
  },
  question: () => 'Xác nhận',

  send(entries, { code }, direction) {
    const store_code = code ?? '';
    const ids = entries.map(({ tote_id }) => tote_id);
    const work = (direction === 'in' ? scanIn : scanOut)(
      { store_code, tote_list: entries.map(inputOf) },
      ids,
    );
    return sendOnce<readonly RefusedTote[]>(work).then(resultOf);
  },
  sent: { in: 'Nhận hàng thành công', out: 'Scan out thành công !' },
  keepsAccepted: true,
});
