/*
 * Shows one BI request: who asked, what for, and the steps it has gone through. The request is
 * fetched by the db_id in the route's parameters, RecordView handles its loading and absence, and
 * Trail draws the steps. What the list knew of the request is compared with what was loaded, so
 * that a newer state can be passed on.
 */
import { StyleSheet, View } from 'react-native';

import type { BiReportRequestsQuery } from '@/__generated__/BiReportRequestsQuery.graphql';
import { Card } from '@/components/Card';
import { RecordView } from '@/components/details/RecordView';
import { useTellNewer } from '@/components/lists/useTellNewer';
import { TimelineItem } from '@/components/details/TimelineItem';
import { BarFrame } from '@/components/frame/BarFrame';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { useRoute } from '@/navigation/useRoute';

import { biReportRequestsQuery, biRequestNews, type BiReportRequest } from './biReportRequests';
import { BiStatusChip } from './BiStatusChip';
import { Captioned } from './Captioned';
import { RequesterCard } from './RequesterCard';

export interface BiRequestParams {
  db_id: number;
  /** As the list shows it. */
  status?: string | null;
}

/** One request to the BI team, and how far it has come. */
export function BIDetailRequestScreen() {
  const { params } = useRoute<'BI_DETAIL_REQUEST_SCREEN'>();
  const { db_id } = params;
  const query = useGraphQuery<BiReportRequestsQuery>(biReportRequestsQuery, { id: db_id }, { force: true });
  // The query is the list's own, narrowed by id, so its answer is still an array. For an id that
  // no request has, there is no first entry, and RecordView shows its emptyText.
  const request = query.data?.biReportRequests?.[0];
  // The parameters carry the status as the list showed it, which is what the loaded request is
  // held against. Opened without a status, as the examples do, the page still works from db_id
  // alone.
  useTellNewer(biRequestNews, params, request);
  return (
    <BarFrame title="Gửi yêu cầu">
      <RecordView query={query} record={request} emptyText="Không tìm thấy yêu cầu này">
        {({ requester, title, content, statusTrackings }) => (
          <>
            <RequesterCard {...requester} />
            <Card style={styles.wish}>
              <Captioned caption="Tiêu đề" text={title} />
              <Captioned caption="Nội dung" text={content} />
            </Card>
            <Card>
              <Title role="heading">Tình trạng hiện tại</Title>
              <Trail steps={statusTrackings} />
            </Card>
          </>
        )}
      </RecordView>
    </BarFrame>
  );
}

function Trail({ steps }: { steps: BiReportRequest['statusTrackings'] }) {
  // Gaps are dropped before the steps are counted, so that isLast falls on the last step drawn:
  // [a, null, b, null] leaves a and b, and b, at index 1, ends the line. A missing list draws no
  // steps.
  const passed = (steps ?? []).filter((step) => step != null);
  return passed.map(({ id, created_at, status }, index) => (
    <TimelineItem key={id} isLast={index === passed.length - 1}>
      <View style={styles.step}>
        <Text color={Colors.warm_grey}>{dateText(created_at, 'DD/MM/YYYY')}</Text>
        <BiStatusChip status={status} />
      </View>
    </TimelineItem>
  ));
}

const styles = StyleSheet.create({
  wish: { gap: 12 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
