import { sharedMutations } from '@/data/sharedMutations';
import { sharedQueries } from '@/data/sharedQueries';
import { sendOnce } from '@/data/sendOnce';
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
  /** The totes that were on their way to the store when it was last asked. */
  expected: ReadonlySet<string>;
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
  totes?.map(({ tote_id }) => tote_id);

/** Totes that a transporter brings to a store, and those that the store gives back. */
export const storeTotes = ({ isKnown, hasSeals, expected }: StoreRules): ToteWork<ToteScanEntry> => ({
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

  send(entries, store, direction) {
    const sent = { store_code: store.code ?? '', tote_list: entries.map(inputOf) };
    const { store_code } = sent;
    const ids = entries.map(({ tote_id }) => tote_id);
    const allAccepted: readonly RefusedTote[] = [];

    return direction === 'in'
      ? sendOnce<readonly RefusedTote[] | null | undefined>({
          name: `storeScanInTote ${store_code} ${ids.join()}`,
          send: async () => (await sharedMutations.storeScanInTote(sent)).StoreScanInTote,
          async findDone() {
            const { storeScanInToteListQuery: list } = await sharedQueries.storeScanInToteListQuery({
              store_code,
            });
            const waiting = idsOf(list?.totes);
            // One that never was on its way may have been refused.
            return waiting && ids.every((id) => expected.has(id) && !waiting.includes(id))
              ? allAccepted
              : null;
          },
        })
      : sendOnce<readonly RefusedTote[] | null | undefined>({
          name: `storeScanOutTote ${store_code} ${ids.join()}`,
          send: async () => (await sharedMutations.storeScanOutTote(sent)).storeScanOutTote,
          async findDone() {
            const { storeTotesScanedQuery: held } = await sharedQueries.storeTotesScanedQuery({ store_code });
            const scanned = idsOf(held?.totes);
            return scanned && ids.every((id) => scanned.includes(id)) ? allAccepted : null;
          },
        });
  },
  sent: { in: 'Nhận hàng thành công', out: 'Scan out thành công !' },
  keepsAccepted: true,
});
