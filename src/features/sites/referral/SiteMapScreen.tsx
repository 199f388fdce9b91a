import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { Icon } from '@/components/icons/Icon';
import { LoadFailed } from '@/components/lists/LoadFailed';
import { SearchMap } from '@/components/map/SearchMap';
import { EmptyRetryView } from '@/components/states/EmptyRetryView';
import { EmptyView } from '@/components/states/EmptyView';
import { PageSpinner } from '@/components/states/PageSpinner';
import { Text } from '@/components/Text';
import { siteRoles } from '@/config/referralStatus';
import { Colors } from '@/config/theme/Colors';
import { Corners } from '@/config/theme/Shapes';
import { useCallQuery } from '@/data/useCallQuery';
import { GUIDE_SITE } from '@/features/help/shared/guides/GUIDE_SITE';
import { useReturn } from '@/navigation/useReturn';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { PositionButton } from './PositionButton';
import { GetRoleSSApi } from './referralApi';
import { ReferralHome } from './ReferralHome';
import { ReferralSiteList } from './ReferralSiteList';
import { SiteMapBottomBar, type BarButton } from './SiteMapBottomBar';

/** Where employees propose premises for new stores, and managers follow what was proposed. */
export function SiteMapScreen() {
  const [page, setPage] = useState<'home' | 'search' | 'list'>('home');
  const role = useCallQuery(GetRoleSSApi, {});
  useReturn(role.reload);
  const dispatch = useAppDispatch();
  const roleSS = role.data?.role;
  const isStaff = roleSS === siteRoles.STAFF;

  const propose: BarButton = {
    icon: 'map-marker-plus',
    text: 'Tạo mặt bằng',
    onPress: () => dispatch(actions.navCreateSite({ returnDataFromCreateSite: role.reload })),
  };
  const search: BarButton = {
    icon: 'magnify',
    text: 'Tìm kiếm',
    isOpen: page === 'search',
    onPress: () => setPage((open) => (open === 'list' ? open : 'search')),
  };

  function home() {
    if (role.error) return <LoadFailed error={role.error} onRetry={role.reload} />;
    if (!role.data) return <PageSpinner />;
    if (isStaff) return <ReferralHome info={role.data} />;
    if (roleSS === siteRoles.MANAGER) {
      return (
        <EmptyView icon="format-list-bulleted" text='Chạm "Danh sách" để xem mặt bằng được giới thiệu' />
      );
    }
    return <EmptyRetryView description="Đã xảy ra lỗi! Vui lòng thử lại" onRetryPress={role.reload} />;
  }

  return (
    <ScreenFrame title={isStaff ? 'Giới thiệu mặt bằng' : 'Mặt bằng'} guide={GUIDE_SITE}>
      <View style={styles.page}>
        {roleSS && page === 'list' ? <ReferralSiteList roleSS={roleSS} onEdited={role.reload} /> : home()}
        {page === 'search' ? <SearchMap autoFocus /> : null}
        {roleSS === siteRoles.MANAGER ? <PositionButton /> : null}
      </View>
      {isStaff ? <CreateSiteHint /> : null}
      {roleSS ? (
        <SiteMapBottomBar
          buttons={[
            { icon: 'home', text: 'Trang chủ', isOpen: page === 'home', onPress: () => setPage('home') },
            isStaff ? propose : search,
            {
              icon: 'format-list-bulleted',
              text: 'Danh sách',
              isOpen: page === 'list',
              onPress: () => setPage('list'),
            },
          ]}
        />
      ) : null}
    </ScreenFrame>
  );
}

/** Points at the button below it, until it is put away. */
function CreateSiteHint() {
  const [isShown, setIsShown] = useState(true);
  if (!isShown) return null;
  return (
    <View style={styles.hint}>
      <Icon materialIcon="radar" size={20} color={Colors.white} />
      <Text color={Colors.white}>Tạo mặt bằng</Text>
      <IconButton
        materialIcon="close"
        size={18}
        color={Colors.white}
        label="Ẩn gợi ý"
        onPress={() => setIsShown(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 8,
    marginVertical: 8,
    paddingLeft: 14,
    borderRadius: Corners.control,
    backgroundColor: Colors.blue,
  },
});
