/*
 * Lists the employee's BI requests under a heading for each day, and leads to the detail of one or
 * to the form for a new one. Both the news from the detail page and the form's callback act on the
 * same paged source, so the list follows what happens on the pages opened from it. The detail gets
 * the status that was on show here along with the db_id.
 */
import { StyleSheet, View } from 'react-native';

import type { BiReportRequestsQuery } from '@/__generated__/BiReportRequestsQuery.graphql';
import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { PagedList } from '@/components/lists/PagedList';
import { useListNews } from '@/components/lists/useListNews';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { Text } from '@/components/Text';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { GUIDE_BI_REQUEST } from '@/features/help/shared/guides/GUIDE_BI_REQUEST';
import { useToday } from '@/platform/useToday';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { biReportRequestsQuery, biRequestNews, type BiReportRequest } from './biReportRequests';
import { BiStatusChip } from './BiStatusChip';

/** The reports that the employee has asked the BI team for, by day. */
export function BIListRequestScreen() {
  // The variables hold no id, so the query answers with the list and not with a single request.
  // Its refresh is handed to the send form as onRefresh, which is how a new request gets into this
  // list.
  const requests = usePagedQuery<BiReportRequestsQuery>(biReportRequestsQuery, {}, { limit: 50 });
  useListNews(biRequestNews, requests);
  // Heads a request that has no created_at, which would otherwise have no day to stand under.
  const today = useToday();
  const dispatch = useAppDispatch();
  return (
    <BarFrame title="BI Request" guide={GUIDE_BI_REQUEST}>
      <PagedList
        source={requests}
        emptyText="Bạn chưa gửi yêu cầu nào"
        headingOf={({ created_at }) => dateText(created_at ?? today, 'DD/MM/YYYY')}
        renderItem={(request) => (
          <BiRequestRow
            request={request}
            onPress={() =>
              dispatch(
                actions.navChangeScreen({
                  screenName: 'BI_DETAIL_REQUEST_SCREEN',
                  db_id: request.db_id,
                  status: request.status,
                }),
              )
            }
          />
        )}
      />
      <FootBar>
        <Button
          text="Gửi yêu cầu"
          onPress={() =>
            dispatch(
              actions.navChangeScreen({ screenName: 'BI_SEND_REQUEST_SCREEN', onRefresh: requests.refresh }),
            )
          }
        />
      </FootBar>
    </BarFrame>
  );
}

/**
 * Shows only the time, because the day is in the heading above: a request made at 14:30 on 7 May
 * 2024 stands under 07/05/2024 and reads 14:30. Without a status the chip is left out, while the
 * trail on the detail page draws one for each step.
 */
const BiRequestRow = ({ request, onPress }: { request: BiReportRequest; onPress: () => void }) => (
  <Card onPress={onPress} style={styles.row}>
    <View style={styles.subject}>
      <Text size={FontSizes.micro} color={Colors.warm_grey}>
        {dateText(request.created_at, 'HH:mm')}
      </Text>
      <Text face="bold" size={FontSizes.medium} color={Colors.dark}>
        {request.title}
      </Text>
    </View>
    <View style={styles.state}>
      <Text size={13}>{request.code}</Text>
      {request.status ? <BiStatusChip status={request.status} /> : null}
    </View>
  </Card>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  subject: { flex: 1, gap: 4 },
  state: { alignItems: 'flex-end', gap: 4 },
});
