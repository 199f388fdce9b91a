import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { graphql } from 'relay-runtime';

import type { AsmDetailScreenQuery } from '@/__generated__/AsmDetailScreenQuery.graphql';
import { Button } from '@/components/buttons/Button';
import { IconButton } from '@/components/buttons/IconButton';
import { HorizontalCalendar } from '@/components/dates/HorizontalCalendar';
import { DialogContainer } from '@/components/dialogs/DialogContainer';
import { BarFrame } from '@/components/frame/BarFrame';
import { ElevatedView } from '@/components/frame/ElevatedView';
import { RowList } from '@/components/lists/RowList';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { EmptyView } from '@/components/states/EmptyView';
import { RetryButton } from '@/components/states/RetryButton';
import { Spinner } from '@/components/states/Spinner';
import { HomeModalChose } from '@/components/stores/HomeModalChose';
import { Colors } from '@/config/theme/Colors';
import { useNews } from '@/data/once/newsOf';
import { GUIDE_HISTORY_WORK } from '@/features/help/shared/guides/GUIDE_HISTORY_WORK';
import { useOverlay } from '@/navigation/useOverlay';
import { useSubmit } from '@/navigation/useSubmit';
import type { StoreRecord } from '@/store/user/Employee';

import { boundsOf, useShownDay } from '../useShownDay';
import { AsmStoreBar } from './AsmStoreBar';
import { AsmTimelineEnd, AsmTimelineRow, AsmTimelineStart } from './AsmTimeline';
import { isThere, positionOf, recordVisit, visitNews, type Visit } from './recordVisit';
import { useVisitedStore } from './useVisitedStore';

const query = graphql`
  query AsmDetailScreenQuery(
    $page: Int
    $limit: Int
    $created_at_greater_than: String
    $created_at_less_than: String
    $latitude: Float
    $longitude: Float
  ) {
    ...AsmDetailFragment_query @relay(mask: false)
  }
`;

/** Where the employee came and went on a day. Today they say when they come to a store, and when they leave it. */
export function AsmDetailScreen() {
  const { store, nearby, choose, isOneOfSeveral, isSearching, retry, update } = useVisitedStore();
  const { day, isToday, show, openCalendar } = useShownDay();
  const events = usePagedQuery<AsmDetailScreenQuery, 'trackAllStore'>(
    query,
    { ...boundsOf(day), ...(store && positionOf(store)) },
    { limit: 256, field: 'trackAllStore' },
  );
  useNews(visitNews, events.renew);
  /** What was pressed, while it isn't said yet which store it is about. */
  const [pressed, setPressed] = useState<'in' | 'out' | null>(null);
  const submit = useSubmit();
  const { tell } = useOverlay();

  const record = (visit: Visit) =>
    void submit({
      send: () => recordVisit(visit),
      failure: { fallback: 'App đang có lỗi, bạn vui lòng thử lại lần sau' },
    });

  function check(isComing: boolean) {
    if (nearby.length > 1) setPressed(isComing ? 'in' : 'out');
    else if (store) record({ store, isComing, isOneOfSeveral });
    else tell({ message: 'Vui lòng cập nhật cửa hàng' });
  }

  function checkAt(chosen: StoreRecord) {
    setPressed(null);
    choose(chosen);
    record({ store: chosen, isComing: pressed === 'in', isOneOfSeveral: true });
  }

  /** What comes next; there is nothing to press before it is known how things stand. */
  function nextCheck() {
    if (isSearching || events.loading) return <Spinner />;
    if (events.failure?.of === 'refresh') return <RetryButton onPress={events.retry} />;
    if (retry) return null;
    const isIn = isThere(events.beside?.strackOnStore);
    return (
      <Button
        text={isIn ? 'Check out' : 'Check in'}
        color={isIn ? Colors.red : Colors.blue}
        onPress={() => check(!isIn)}
        style={styles.check}
      />
    );
  }

  const end = (
    <AsmTimelineEnd>{isToday ? <View style={styles.next}>{nextCheck()}</View> : null}</AsmTimelineEnd>
  );
  const shown = nearby.findIndex(({ db_id }) => db_id === store?.db_id);
  return (
    <BarFrame
      title="Lịch sử làm việc"
      guide={GUIDE_HISTORY_WORK}
      rightView={
        <>
          <IconButton
            icon="place"
            label="Cập nhật vị trí"
            size={30}
            color={Colors.white}
            disabled={isSearching}
            onPress={update}
          />
          <IconButton
            materialIcon="calendar-text"
            label="Chọn ngày"
            size={30}
            color={Colors.white}
            onPress={openCalendar}
          />
        </>
      }
    >
      <AsmStoreBar store={store} isSearching={isSearching} onRetry={retry} />
      <ElevatedView elevation={5}>
        <HorizontalCalendar currentDate={day} onSelectDate={show} />
      </ElevatedView>
      <RowList
        source={events}
        showsEnd={isToday}
        header={events.rows.length > 0 ? <AsmTimelineStart /> : undefined}
        renderItem={(event) => <AsmTimelineRow {...event} />}
        footer={end}
        empty={
          isToday ? (
            <>
              <AsmTimelineStart />
              {end}
            </>
          ) : (
            <EmptyView text="Opps, Bạn chưa có hành động nào trong ngày này." />
          )
        }
      />
      <DialogContainer visible={pressed !== null && nearby.length > 1} onBack={() => setPressed(null)}>
        <HomeModalChose data={nearby} indexInit={shown < 0 ? 1 : shown} onPressChooseStore={checkAt} />
      </DialogContainer>
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  next: { minHeight: 60, alignItems: 'flex-start', justifyContent: 'center' },
  check: { minWidth: 160, borderRadius: 25 },
});
