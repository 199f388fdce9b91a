import { graphql } from 'relay-runtime';

import type { CreateWarehouseToteTrackingMutation } from '@/__generated__/CreateWarehouseToteTrackingMutation.graphql';
import { dateText } from '@/components/utils/dateText';
import { operation } from '@/data/graphql/operation';
import { ifLost, NoAnswerError } from '@/data/NoAnswerError';
import { GUIDE_SCAN_WAREHOUSE } from '@/features/help/shared/guides/GUIDE_SCAN_WAREHOUSE';
import { actions } from '@/store/actions';
import type { BarcodeWHEntry } from '@/store/totes/barcodeWHSlice';

import { alreadyThere, type ToteWork } from '../scan/ToteWork';
import { isToteBarcode } from './isToteBarcode';

const createWarehouseToteTracking = operation<CreateWarehouseToteTrackingMutation>(graphql`
  mutation CreateWarehouseToteTrackingMutation(
    $store_id: Int!
    $action: WarehouseToteTrackingActionEnum!
    $tote_ids: [String!]!
  ) {
    createWarehouseToteTracking(store_id: $store_id, action: $action, tote_ids: $tote_ids) {
      tote_id
      message
    }
  }
`);

const NO_TOTE = {
  title: 'Chú ý',
  message: 'Barcode KHÔNG bắt đâu bằng các mã S,L,C,P vui lòng kiểm tra lại!',
};

const LOST =
  'Mất kết nối nên chưa rõ kho đã ghi nhận hay chưa. Danh sách vẫn được giữ: khi có mạng, bạn hãy xác nhận lại.';

/** Totes that come into a warehouse and leave it. */
export const warehouseTotes: ToteWork<BarcodeWHEntry> = {
  guide: GUIDE_SCAN_WAREHOUSE,
  titles: { in: 'Barcode Nhập Kho', out: 'Barcode Xuất Kho' },
  choices: { in: 'Nhập kho', out: 'Xuất kho' },
  listsIn: ({ barcodeWH }) => barcodeWH,
  save: (direction, entries) =>
    direction === 'in'
      ? actions.setListBarCodeInWH({ barcodesIn: entries })
      : actions.setListBarCodeOutWH({ barcodesOut: entries }),
  codeOf: ({ barcode }) => barcode,
  describe: ({ barcode, dateTime, inWH }) => ({
    note: [dateText(dateTime, 'DD/MM/YYYY, HH:mm'), inWH ? 'NHẬP KHO' : 'XUẤT KHO']
      .filter(Boolean)
      .join(', '),
    code: barcode,
  }),

  take(code, { entries, direction, text }) {
    if (entries.some(({ barcode }) => barcode === code)) return { notice: alreadyThere(code) };
    const entry = { barcode: code, dateTime: new Date().toISOString(), inWH: direction === 'in' };
    return { entries: [...entries, entry], notice: isToteBarcode(text) ? undefined : NO_TOTE };
  },

  question: (entries) =>
    `Bạn đã quét được ${entries.filter(({ barcode }) => !barcode.includes('TLQ')).length} thùng`,

  send: (entries, { db_id }, direction) =>
    createWarehouseToteTracking({
      store_id: db_id,
      action: direction === 'in' ? 'In' : 'Out',
      tote_ids: entries.map(({ barcode }) => barcode),
    })
      .then(({ createWarehouseToteTracking: refused }) => {
        // An empty answer proves nothing.
        if (!refused) throw new NoAnswerError();
        return refused;
      })
      .catch(ifLost(LOST)),
  sent: { in: 'Bạn đã xác nhận thành công', out: 'Bạn đã xác nhận thành công' },
  keepsAccepted: false,
};
