import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { OnlyAppPermissionQuery } from '@/__generated__/OnlyAppPermissionQuery.graphql';
import { filterState } from '@/components/buttons/filterState';
import { IconButton } from '@/components/buttons/IconButton';
import { isFilterSet } from '@/components/filters/isFilterSet';
import { EmployeeTag } from '@/components/details/EmployeeTag';
import { BackButton } from '@/components/frame/BackButton';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { PulseRipple } from '@/components/media/PulseRipple';
import { Text } from '@/components/Text';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { Corners, pageInset } from '@/config/theme/Shapes';
import { askedPermission, isHeld, permissionQuery } from '@/data/calls/holdsPermission';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { GUIDE_TAKE_LEAVE_APP } from '@/features/help/shared/guides/GUIDE_TAKE_LEAVE_APP';
import { useToday } from '@/platform/useToday';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { LeaveFilter } from '../manage/LeaveFilter';
import { ManageDayOffTab } from '../manage/ManageDayOffTab';
import { DayOffHistoryTab } from '../own/DayOffHistoryTab';
import { LeaveTabs } from './LeaveTabs';
import { RemainingLeave } from './RemainingLeave';

const MANAGE = 'manageStoreDateOffRequest';

/** Where employees find their leave, and managers that of their people. */
export function DayOffContainer() {
  const dispatch = useAppDispatch();
  const today = useToday();
  const [isApproving, setIsApproving] = useState(false);
  const [dataFilter, setDataFilter] = useState<LeaveFilter | null>(null);
  const permission = useGraphQuery<OnlyAppPermissionQuery>(
    permissionQuery,
    askedPermission(MANAGE, 'feature'),
    { knownFirst: true },
  );
  const mayApprove = isHeld(MANAGE, permission.data);

  const isFiltered = isFilterSet(dataFilter ?? {});
  const filterAndClose = (
    <View style={styles.buttons}>
      <IconButton
        materialIcon="filter-variant"
        size={30}
        state={filterState(isFiltered)}
        color={isFiltered ? Colors.blue : undefined}
        onPress={() => dispatch(actions.navDayOffFilter({ dataFilter, callBack: setDataFilter }))}
      />
      <BackButton materialIcon="close" size={30} color={Colors.charcoal_grey} />
    </View>
  );

  return (
    <ScreenFrame
      title="Nghỉ phép"
      guide={GUIDE_TAKE_LEAVE_APP}
      rightView={isApproving ? filterAndClose : undefined}
    >
      <View style={[styles.card, mayApprove && styles.withTabs]}>
        <EmployeeTag />
        <View style={styles.today}>
          <PulseRipple size={5} color={Colors.red} />
          <Text>{dateText(today, 'DD-MM-YYYY')}</Text>
        </View>
        <RemainingLeave />
      </View>
      <LeaveTabs
        query={permission}
        titles={mayApprove ? ['Lịch sử', 'Xét duyệt'] : []}
        value={Number(isApproving)}
        onChange={(tab) => setIsApproving(tab === 1)}
      />
      {isApproving ? <ManageDayOffTab dataFilter={dataFilter} /> : <DayOffHistoryTab />}
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', width: 100 },
  card: {
    marginHorizontal: pageInset,
    marginBottom: 6,
    borderWidth: 1,
    borderRadius: Corners.card,
    borderColor: Colors.greyBorder,
    backgroundColor: Colors.white,
  },
  // The tabs stand on its lower edge.
  withTabs: { paddingBottom: 22 },
  today: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', padding: 10 },
});
