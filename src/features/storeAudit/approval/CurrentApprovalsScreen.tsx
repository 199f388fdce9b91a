import { Button } from '@/components/buttons/Button';
import { RecordView } from '@/components/details/RecordView';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { NO_FILTER } from '../shared/AuditFilter';
import { noAuditText, useCurrentAudit } from '../shared/useCurrentAudit';
import { ApprovalList } from './ApprovalList';

/** All products of the store's current audit, for its supervisor. */
export function CurrentApprovalsScreen() {
  const { query, audit } = useCurrentAudit();
  const store = useAppSelector(({ user }) => user.store);
  const dispatch = useAppDispatch();
  return (
    <ApprovalList
      key={audit?.db_id}
      title={audit ? `Danh sách SKU - ${audit.code}` : 'Danh sách SKU'}
      audit={audit}
      firstFilter={NO_FILTER}
      instead={
        audit ? undefined : (
          <RecordView query={query} record={audit} emptyText={noAuditText(store)}>
            {() => null}
          </RecordView>
        )
      }
    >
      <Button
        text="Danh sách đã kiểm"
        outlined
        disabled={!audit}
        onPress={() => dispatch(actions.navChangeScreen({ screenName: 'LIST_CHECK_SUM_LOST_ADMIN_SCREEN' }))}
      />
    </ApprovalList>
  );
}
