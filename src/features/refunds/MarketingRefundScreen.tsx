/*
 * Shows the refund amounts of one store for one month. The store is the employee's own until
 * another is picked on the search screen, and the month starts as the current one. Both choices
 * are local state and feed `useRefund`, whose result goes through `RecordView` to `RefundCard`;
 * without a store, a message takes the place of the amounts.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { View } from 'react-native';

import { MonthSheet } from '@/components/dates/MonthSheet';
import { RecordView } from '@/components/details/RecordView';
import { BarFrame } from '@/components/frame/BarFrame';
import { PickerField } from '@/components/inputs/PickerField';
import { EmptyView } from '@/components/states/EmptyView';
import { StoreBand } from '@/components/stores/StoreBand';
import { useRealStore } from '@/components/stores/useRealStore';
import { pageInset } from '@/config/theme/Shapes';
import { GUIDE_REFUND_DIFFERENCE } from '@/features/help/shared/guides/GUIDE_REFUND_DIFFERENCE';
import { useToday } from '@/platform/useToday';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';
import type { StoreRecord } from '@/store/user/Employee';

import { RefundCard } from './RefundCard';
import { useRefund } from './useRefund';

/**
 * Earliest month handed to the sheet; the latest is that of today.
 */
const FIRST_MONTH = dayjs('1900-01-01');

/** What the chain pays a store back for price differences, by month and week. */
export function MarketingRefundScreen() {
  const ownStore = useRealStore();
  const [chosenStore, setStore] = useState<StoreRecord | null>(null);
  // A picked store goes before the employee's own, which stays unchanged.
  const store = chosenStore ?? ownStore;
  // The function runs for the first render alone, so the chosen month stays put when `today` moves
  // on.
  const [month, setMonth] = useState(() => dayjs());
  const refund = useRefund(store?.db_id, month);
  const today = dayjs(useToday());
  const dispatch = useAppDispatch();

  // Handed to the search screen as its callback. `reload` runs on every choice, also when the same
  // store is picked again and its id brings no change.
  function chooseStore(chosen: StoreRecord) {
    setStore(chosen);
    refund.reload();
  }

  // Called by the sheet with the confirmed month; the field's text and the card both follow
  // `month`.
  function chooseMonth(chosen: dayjs.Dayjs) {
    setMonth(chosen);
    refund.reload();
  }

  // The band leaves out an empty code or name before joining, so a store without a name shows its
  // code with no dash after it.
  return (
    <BarFrame title="Tiền hoàn trả chênh lệch" guide={GUIDE_REFUND_DIFFERENCE}>
      <StoreBand
        materialIcon="map-marker"
        text={store ? [store.code, store.name].filter(Boolean).join(' - ') : 'Bạn chưa chọn cửa hàng'}
        isUpdating={false}
        onUpdate={() =>
          dispatch(
            actions.navChangeScreen({ screenName: 'SearchStoreSimpleScreen', onSelectStore: chooseStore }),
          )
        }
      />
      <View style={{ paddingHorizontal: pageInset, paddingTop: pageInset }}>
        <PickerField
          title="Chọn tháng"
          value={month.format('MM/YYYY')}
          renderPicker={(close) => (
            <MonthSheet
              value={month}
              minMonth={FIRST_MONTH}
              maxMonth={today}
              firstYear={today.year()}
              confirmText="OK"
              onPick={chooseMonth}
              onClose={close}
            />
          )}
        />
      </View>
      {store ? (
        <RecordView query={refund} record={refund.data} contentContainerStyle={{ paddingTop: 0 }}>
          {(amounts) => <RefundCard month={month} refund={amounts} />}
        </RecordView>
      ) : (
        <EmptyView text="Bạn phải chọn cửa hàng!" />
      )}
    </BarFrame>
  );
}
