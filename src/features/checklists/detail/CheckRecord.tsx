import { StyleSheet } from 'react-native';

import { Card } from '@/components/Card';
import { CollapsibleSection } from '@/components/details/CollapsibleSection';
import { DetailText } from '@/components/details/DetailText';
import { RecordView } from '@/components/details/RecordView';
import { SectionHeader } from '@/components/details/SectionHeader';
import { EmptyView } from '@/components/states/EmptyView';
import { groupByForSectionList } from '@/components/utils/groupByForSectionList';
import type { GraphQuery } from '@/data/graphql/useGraphQuery';
import type { StoreCheckDetail } from '@/store/checklists/checkHistorySlices';

import type { CheckKind } from '../CheckKind';
import { Planogram } from '../racks/Planogram';

interface Props {
  kind: CheckKind;
  query: GraphQuery<unknown>;
  check: StoreCheckDetail | null | undefined;
}

/** What a finished check says of each criterion. */
export function CheckRecord({ kind, query, check }: Props) {
  const { Verdict, sectionOf, isShown = () => true } = kind.marks;
  return (
    <RecordView query={query} record={check} contentContainerStyle={styles.page}>
      {({
        description,
        storeQualityControlCheckQuestions: verdicts,
        storeQualityControlCheckRacks: racks,
      }) => (
        <>
          {description ? (
            <Card>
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
  );
}

const styles = StyleSheet.create({ page: { gap: 4 } });
