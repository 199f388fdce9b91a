/*
 * Shows the registrations in two tabs, waiting and approved, and leads to the filter, the search,
 * the schedule and the approval of many. The tab gives the tracking_status and the filter gives
 * the rest of the query, so a change of either asks for another list. Screens that can change a
 * registration get this list's refresh as onRefresh.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { BarFilterButton } from '@/components/buttons/BarFilterButton';
import { Button } from '@/components/buttons/Button';
import { isFilterSet } from '@/components/filters/isFilterSet';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { SearchFieldButton } from '@/components/inputs/SearchFieldButton';
import { PagedList } from '@/components/lists/PagedList';
import { TabBar } from '@/components/tabs/TabBar';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { GUIDE_SIGN_UP_COURSE } from '@/features/help/shared/guides/GUIDE_SIGN_UP_COURSE';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { noFilter } from '../filter/RegistrationFilter';
import { useRegistrations, type Registration } from '../registrations';
import { RegistrationCard } from './RegistrationCard';

/**
 * The statuses and texts of the tabs, in the order in which they are shown. Kept as constants, so
 * that a status is one of two literals and tabs[0] is known to exist.
 */
const tabs = [
  {
    title: 'Chưa duyệt',
    tracking_status: 'Registered',
    button: 'Duyệt đăng ký',
    emptyText: 'Không có đăng ký nào chờ duyệt',
  },
  {
    title: 'Đã duyệt',
    tracking_status: 'Approved',
    button: 'Chi tiết',
    emptyText: 'Chưa có đăng ký nào được duyệt',
  },
] as const;
/**
 * In the order of tabs, as the index that TabBar reports is used to look up the tab.
 */
const titles = tabs.map(({ title }) => title);

/** Employees' registrations for classes, for those who approve them. */
export function TabTrainingCourseScreen() {
  const [indexTab, setIndexTab] = useState(0);
  // Held outside the tabs, so that it stays in force when the tab changes.
  const [filter, setFilter] = useState(noFilter);
  // An index may give undefined as far as the types know; the first tab stands in then.
  const { tracking_status, button, emptyText } = tabs[indexTab] ?? tabs[0];
  const registrations = useRegistrations({ ...filter, tracking_status }, { limit: 50 });
  const { refresh: onRefresh } = registrations;
  const dispatch = useAppDispatch();
  const isFiltered = isFilterSet(filter);

  // The filter in force goes along, so that the filter screen starts from it and not from an empty
  // one.
  const openFilter = () =>
    dispatch(
      actions.navTrainingAdminFilterscreen({
        ...filter,
        // Takes the criteria by position and names them again. The order has to be the one in
        // TrainingAdminFilterParams, as the four lists of ids could be swapped without a type
        // error.
        onFilter: (course, attendee, subject, subject_level, trainer_like) =>
          setFilter({ course, attendee, subject, subject_level, trainer_like }),
      }),
    );
  // Goes by the tab and not by the item. Only a waiting registration can still be decided on, so
  // only its screen gets onRefresh.
  const open = (item: Registration) =>
    dispatch(
      tracking_status === 'Registered'
        ? actions.navConfirmTrainingRegisterScreen({ item, onRefresh })
        : actions.navDetailTrainingIsConfirmedScreen({ item }),
    );

  // With a filter set, an empty list says that nothing fits the filter, instead of claiming that
  // nothing waits or was approved.
  return (
    <BarFrame
      title="Danh sách đăng ký đào tạo"
      guide={GUIDE_SIGN_UP_COURSE}
      rightView={<BarFilterButton isOn={isFiltered} onPress={openFilter} />}
    >
      <TabBar titles={titles} value={indexTab} onChange={setIndexTab} />
      <SearchFieldButton
        value="Nhập tên hoặc ID để tìm kiếm học viên…"
        style={styles.search}
        onPress={() => dispatch(actions.navSearchTrainingRegisterScreen({ onRefresh }))}
      />
      <PagedList
        // The other tab starts at its top.
        key={tracking_status}
        source={registrations}
        emptyText={isFiltered ? 'Không có đăng ký phù hợp với bộ lọc' : emptyText}
        renderItem={(registration) => (
          <RegistrationCard
            registration={registration}
            action={{ text: button, onPress: () => open(registration) }}
          />
        )}
      />
      <FootBar>
        <Button
          text="Xem lịch đào tạo"
          style={styles.button}
          textStyle={styles.buttonText}
          onPress={() => dispatch(actions.navScheduleTrainingCourcesScreen())}
        />
        <Button
          text="Duyệt nhiều đăng ký"
          style={styles.button}
          textStyle={styles.buttonText}
          color={Colors.green_25_172_0}
          onPress={() => dispatch(actions.navConfirmListTrainingScreen({ onRefresh }))}
        />
      </FootBar>
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  search: { marginTop: 10 },
  // Both keep to one line on a narrow phone.
  button: { paddingHorizontal: 6 },
  buttonText: { fontSize: FontSizes.small },
});
