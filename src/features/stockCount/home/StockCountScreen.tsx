/*
 * Shows the count period that runs in the employee's store, with its progress and its products in
 * two tabs. The period is loaded here once and handed down, and it is also written to the app's
 * state, where counting and the product lists look for it. News of a count, a new day or a retry
 * loads it again.
 */
import { useEffect } from 'react';
import { graphql } from 'relay-runtime';

import type { CheckSumQuery } from '@/__generated__/CheckSumQuery.graphql';
import { Fab } from '@/components/buttons/Fab';
import { RecordView } from '@/components/details/RecordView';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { LoadFailedRow } from '@/components/lists/LoadFailedRow';
import { useOnChange } from '@/components/utils/useOnChange';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { GUIDE_INVENTORY_APP } from '@/features/help/shared/guides/GUIDE_INVENTORY_APP';
import { useToday } from '@/platform/useToday';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { CountTabs } from '../shared/CountTabs';
import { PeriodCard } from '../shared/PeriodCard';
import { useCountNews } from '../shared/useCountNews';
import { CountProgress } from './CountProgress';
import { PeriodFigures } from './PeriodFigures';
import { PeriodSkuTab } from './PeriodSkuTab';

/**
 * Only current periods are asked for, and the screen uses the first of them.
 */
const query = graphql`
  query CheckSumQuery($store_id: Int) {
    storeCheckInventory(store_id: $store_id, current: 1) {
      ...CountPeriod @relay(mask: false)
    }
  }
`;

/** The count that runs in the employee's store: how far it has come, and the way into it. */
export function StockCountScreen() {
  const dispatch = useAppDispatch();
  const store_id = useAppSelector((state) => state.user.store?.db_id);
  const periods = useGraphQuery<CheckSumQuery>(query, { store_id }, { force: true });
  useCountNews(() => periods.reload());
  // A new day may have ended the period.
  useOnChange(useToday(), periods.reload);

  // Undefined while nothing is loaded as well as when no period runs; RecordView tells these apart
  // below.
  const period = periods.data?.storeCheckInventory?.[0];
  // What is scanned counts for this period.
  useEffect(() => {
    // Null clears a period that has ended or belongs to another store. CountLineList compares its
    // own period with this one before it lets a product be counted.
    dispatch(actions.checkSumResetStateByKeyOld({ currentInventory: period ?? null }));
  }, [dispatch, period]);

  // Once a period is there, a failed reload keeps it on the screen and adds a row to try again,
  // unless the error was already shown. The key gives another period fresh tabs, so a filter
  // chosen for the last one is not carried over.
  return (
    <ScreenFrame title="Kiểm kê" guide={GUIDE_INVENTORY_APP}>
      {period ? (
        <>
          <CountTabs
            key={period.db_id}
            card={
              <PeriodCard
                code={period.code}
                onCount={() => dispatch(actions.navProductScan({ type: 'checksum' }))}
              >
                {periods.error && !isAlreadyShown(periods.error) ? (
                  <LoadFailedRow onRetry={periods.reload} />
                ) : null}
                <PeriodFigures period={period} />
              </PeriodCard>
            }
            renderProgress={(card) => (
              <CountProgress period={period} onReload={periods.reload} header={card} />
            )}
            renderProducts={(card) => <PeriodSkuTab period={period} header={card} />}
          />
          <Fab
            icon="history"
            label="Lịch sử kiểm kê"
            onPress={() => dispatch(actions.navCheckSumHistory())}
          />
        </>
      ) : (
        <RecordView query={periods} record={period} emptyText="Hiện chưa có đợt kiểm kê">
          {() => null}
        </RecordView>
      )}
    </ScreenFrame>
  );
}
