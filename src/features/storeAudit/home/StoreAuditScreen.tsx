import { Fab } from '@/components/buttons/Fab';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { usePermission } from '@/data/calls/usePermission';
import { GUIDE_INVENTORY_NEW } from '@/features/help/shared/guides/GUIDE_INVENTORY_NEW';
import { CountTabs } from '@/features/stockCount/shared/CountTabs';
import { PeriodCard } from '@/features/stockCount/shared/PeriodCard';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { useAuditNews } from '../shared/useAuditNews';
import { useCurrentAudit } from '../shared/useCurrentAudit';
import { AuditProducts } from './AuditProducts';
import { AuditProgress } from './AuditProgress';
import { AuditTotals } from './AuditTotals';

/** The audit that runs in the store: how far it has come, and the way to count. */
export function StoreAuditScreen() {
  const { query, audit } = useCurrentAudit();
  const mayCount = usePermission('updateDifferenceQuantityItem');
  const dispatch = useAppDispatch();
  useAuditNews(query.reload);
  return (
    <ScreenFrame title="Kiểm kê" guide={GUIDE_INVENTORY_NEW}>
      <CountTabs
        card={
          <PeriodCard
            code={audit?.code}
            onCount={
              mayCount && audit
                ? () => dispatch(actions.navChangeScreen({ screenName: 'SCAN_PRODUCT_CHECK_SUM_SCREEN' }))
                : undefined
            }
          >
            <AuditTotals query={query} audit={audit} />
          </PeriodCard>
        }
        renderProgress={(card) => <AuditProgress audit={audit} onReload={query.reload} header={card} />}
        renderProducts={(card) => <AuditProducts key={audit?.db_id} audit={audit} header={card} />}
      />
      <Fab
        icon="history"
        label="Lịch sử kiểm kê"
        onPress={() => dispatch(actions.navChangeScreen({ screenName: 'HISTORY_CHECK_SUM_SCREEN' }))}
      />
    </ScreenFrame>
  );
}
