/*
 * Lists the ended audits of the user's store page by page. It runs the shared auditQuery with
 * current set to false, and pressing a card opens the products of that audit.
 */
import type { GetStoreAuditQuery } from '@/__generated__/GetStoreAuditQuery.graphql';
import { Card } from '@/components/Card';
import { DetailText } from '@/components/details/DetailText';
import { BarFrame } from '@/components/frame/BarFrame';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { auditQuery } from '../shared/useCurrentAudit';

/** The audits of the store that have ended. */
export function AuditHistoryScreen() {
  // Undefined while no store is chosen. The query is skipped then, so the fallback to 0 below only
  // satisfies the type of the variable.
  const store_id = useAppSelector(({ user }) => user.store?.db_id);
  const audits = usePagedQuery<GetStoreAuditQuery>(
    auditQuery,
    { store_id: store_id ?? 0, current: false },
    { skip: store_id === undefined },
  );
  // A press passes the whole row on as item, and the next screen takes the audit's id, code and
  // employees from it without asking for the audit again. A field needed there has to be in
  // auditQuery.
  const dispatch = useAppDispatch();
  return (
    <BarFrame title="Lịch sử kiểm kê">
      <PagedList
        source={audits}
        emptyText="Chưa có đợt kiểm kê nào"
        renderItem={(item) => (
          <Card
            onPress={() =>
              dispatch(actions.navChangeScreen({ screenName: 'PRODUCT_CHECK_INVENTORY_SCREEN', item }))
            }
          >
            <Text face="demiBold" size={FontSizes.medium} color={Colors.primaryKeyColor}>
              {item.code}
            </Text>
            <DetailText label="Đã kiểm :" value={item.total_counted_items} />
          </Card>
        )}
      />
    </BarFrame>
  );
}
