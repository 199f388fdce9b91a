import { StyleSheet } from 'react-native';

import type { QaqcHistoryDetailQuery } from '@/__generated__/QaqcHistoryDetailQuery.graphql';
import { Card } from '@/components/Card';
import { CollapsibleSection } from '@/components/details/CollapsibleSection';
import { DetailText } from '@/components/details/DetailText';
import { RecordView } from '@/components/details/RecordView';
import { SectionHeader } from '@/components/details/SectionHeader';
import { BarFrame } from '@/components/frame/BarFrame';
import { EmptyView } from '@/components/states/EmptyView';
import { groupByForSectionList } from '@/components/utils/groupByForSectionList';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { useRoute } from '@/navigation/useRoute';

import type { CheckKind } from '../CheckKind';
import { Planogram } from '../racks/Planogram';

/** What a finished check says of each criterion. */
export function CheckDetail({ kind }: { kind: CheckKind }) {
  const { id } = useRoute<'QaqcHistoryDetailScreen'>().params;
  const answer = useGraphQuery<QaqcHistoryDetailQuery>(kind.detailQuery, { id }, { force: true });
  const { Verdict, sectionOf, isShown = () => true } = kind.marks;

  return (
    <BarFrame title={`Chi tiết ${kind.title}`}>
      <RecordView query={answer} record={answer.data?.checks?.[0]} contentContainerStyle={styles.page}>
        {({
          description,
          storeQualityControlCheckQuestions: verdicts,
          storeQualityControlCheckRacks: racks,
        }) => (
          <>
            {description ? (
              <Card style={styles.note}>
                <DetailText label="Ghi chú:" value={description} />
              </Card>
            ) : null}
            {verdicts?.length ? (
              groupByForSectionList(verdicts, sectionOf).map(({ title, data }) =>
                data.some(isShown) ? (
                  <CollapsibleSection key={title} title={title} startsOpen={false}>
                    {data.filter(isShown).map((verdict) => (
                      <Verdict key={verdict.db_id} verdict={verdict} />
                    ))}
                  </CollapsibleSection>
                ) : (
                  <SectionHeader key={title} title={title} isOpen={false} />
                ),
              )
            ) : (
              <EmptyView />
            )}
            {kind.racks === 'sent' ? <Planogram racks={racks ?? []} startsOpen={false} /> : null}
          </>
        )}
      </RecordView>
    </BarFrame>
  );
}

const styles = StyleSheet.create({ page: { gap: 4 }, note: { marginHorizontal: 0 } });
