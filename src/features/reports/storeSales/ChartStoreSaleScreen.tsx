import { StyleSheet } from 'react-native';

import type { OnlyAppPermissionQuery } from '@/__generated__/OnlyAppPermissionQuery.graphql';
import { BackButton } from '@/components/frame/BackButton';
import { GuideButton } from '@/components/frame/GuideButton';
import { HeaderBar } from '@/components/frame/HeaderBar';
import { Page } from '@/components/frame/Page';
import { SearchFieldButton } from '@/components/inputs/SearchFieldButton';
import { LoadFailed } from '@/components/lists/LoadFailed';
import { EmptyView } from '@/components/states/EmptyView';
import { PageSpinner } from '@/components/states/PageSpinner';
import { useRealStore } from '@/components/stores/useRealStore';
import { AppPermission } from '@/config/AppPermission';
import { Colors } from '@/config/theme/Colors';
import { Corners } from '@/config/theme/Shapes';
import { askedPermission, isHeld, permissionQuery } from '@/data/calls/holdsPermission';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { GUIDE_STORE_INFOMATION } from '@/features/help/shared/guides/GUIDE_STORE_INFOMATION';
import { useRoute } from '@/navigation/useRoute';
import { openAddress } from '@/platform/openAddress';
import { systemAlert } from '@/platform/systemAlert';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';
import type { StoreRecord } from '@/store/user/Employee';
import { isStandIn } from '@/store/user/fallbackStore';

import { storeSales } from '../reportAddresses';
import { ReportPage } from '../ReportPage';
import { STORE_SALE_PAGE_SCRIPT } from './STORE_SALE_PAGE_SCRIPT';

export interface ChartStoreSaleParams {
  store?: Pick<StoreRecord, 'db_id'> | null;
}

const permission = AppPermission.STORE_SALE_PERMISSION;
const refusal = 'Bạn không có quyền truy cập chức năng này';

/** How one store sells, and the way to any other store. */
export function ChartStoreSaleScreen() {
  const { store: given } = useRoute<'ChartStoreSaleScreen'>().params;
  const ownStore = useRealStore();
  // Opened before it was known where the employee works, it has waited for that store.
  const store = isStandIn(given) ? ownStore : given;
  const probe = useGraphQuery<OnlyAppPermissionQuery>(
    permissionQuery,
    askedPermission(permission, 'feature'),
    {
      force: true,
    },
  );
  const mayRead = isHeld(permission, probe.data);
  const dispatch = useAppDispatch();

  function search() {
    if (mayRead) dispatch(actions.replaceScreen({ routeName: 'SEARCH_STORE_SCREEN_STORE_SUPPORT' }));
    else void systemAlert('Thông báo', refusal, [{ text: 'Đồng ý' }], { cancelable: true });
  }

  function chart() {
    if (probe.isLoading) return <PageSpinner />;
    if (!probe.data) return <LoadFailed error={probe.error} onRetry={probe.reload} />;
    if (!store) return <EmptyView text="Hiện không có store nào, Bạn vui lòng chọn store" />;
    if (!mayRead) return <EmptyView text={refusal} />;
    return (
      <ReportPage
        uri={storeSales(store.db_id)}
        tokenIn="cookie"
        script={STORE_SALE_PAGE_SCRIPT}
        onMessage={(text) => text.includes('.pdf') && openAddress(text)}
      />
    );
  }

  return (
    <Page backgroundColor={Colors.f7f7f9}>
      <HeaderBar
        body={
          <SearchFieldButton
            value="Nhập mã cửa hàng"
            // Nobody is refused before the service has answered.
            disabled={!probe.data}
            onPress={search}
            style={styles.search}
          />
        }
        rightView={
          <>
            <GuideButton guide={GUIDE_STORE_INFOMATION} />
            <BackButton materialIcon="close" size={30} />
          </>
        }
      />
      {chart()}
    </Page>
  );
}

/** As the field of the search that it opens. */
const styles = StyleSheet.create({
  search: { marginRight: 0, marginTop: 10, marginBottom: 5, borderRadius: Corners.control },
});
