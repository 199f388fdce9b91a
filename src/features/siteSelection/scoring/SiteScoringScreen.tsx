import { StyleSheet, View } from 'react-native';

import type { SiteSelectionScoringQuery } from '@/__generated__/SiteSelectionScoringQuery.graphql';
import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { CollapsibleSection } from '@/components/details/CollapsibleSection';
import { IconText } from '@/components/details/IconText';
import { RecordView } from '@/components/details/RecordView';
import { FootBar } from '@/components/frame/FootBar';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { Text } from '@/components/Text';
import { useEdits } from '@/components/utils/useEdits';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners } from '@/config/theme/Shapes';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';

import type { SiteSelection } from '../list/siteSelectionQuery';
import { streetOf } from '../SiteAddress';
import { findingsOf, saveScoring, scoringQuery, type Criterion } from './scoringQuery';
import { startCase } from './startCase';
import { TabbleScoring } from './TabbleScoring';

export interface SiteScoringParams {
  db_id: number;
  site: SiteSelection;
}

function groupsOf(criteria: readonly Criterion[]) {
  const names = [...new Set(criteria.map(({ group }) => group))];
  return names.map((name) => ({ name, rows: criteria.filter(({ group }) => group === name) }));
}

/** Half points don't count. */
const totalOf = (criteria: readonly Criterion[]) =>
  criteria.reduce((sum, { point_std }) => sum + Math.trunc(point_std ?? 0), 0);

/** Judges a site, criterion by criterion. */
export function SiteScoringScreen() {
  const { db_id, site } = useRoute<'SITE_SCORING_SCREEN'>().params;
  const query = useGraphQuery<SiteSelectionScoringQuery>(scoringQuery, { id: db_id }, { force: true });
  const criteria = query.data?.siteSelectionScoring ?? [];
  const findings = useEdits(findingsOf(criteria));
  const { ask } = useOverlay();
  const submit = useSubmit();
  useConfirmLeave(findings.isEdited);

  const save = () =>
    ask({
      title: 'Thông báo',
      message: 'Bạn muốn hoàn thành ?',
      yes: 'OK',
      no: 'Hủy',
      onYes: () =>
        void submit({
          send: () => saveScoring(db_id, criteria, findings.form),
          notice: 'Cập nhật thành công!',
          onSent: (saved) => {
            findings.reset();
            if (!saved) query.reload();
          },
          onFailed: query.reload,
          failure: { fallback: 'Cập nhật thất bại !' },
        }),
    });

  return (
    <ScreenFrame title="Scoring">
      <RecordView
        query={query}
        record={criteria.length > 0 ? criteria : null}
        emptyText="Không có tiêu chí đánh giá"
        header={
          <Card style={styles.site}>
            <View style={styles.address}>
              <Text face="bold" size={FontSizes.h18} color={Colors.dark}>
                {streetOf(site)}
              </Text>
              <IconText materialIcon="map-marker-outline" text={site.city?.name} />
            </View>
            {criteria.length > 0 ? (
              <View accessible accessibilityLabel={`Tổng điểm: ${totalOf(criteria)}`} style={styles.total}>
                <Text face="bold" size={FontSizes.h18} color={Colors.white}>
                  {totalOf(criteria)}
                </Text>
              </View>
            ) : null}
          </Card>
        }
      >
        {(rows) =>
          groupsOf(rows).map(({ name, rows: data }) => (
            <Card key={name}>
              <CollapsibleSection title={startCase(name)}>
                <TabbleScoring data={data} findings={findings} />
              </CollapsibleSection>
            </Card>
          ))
        }
      </RecordView>
      <FootBar>
        <Button text="Lưu" disabled={criteria.length === 0} onPress={save} />
      </FootBar>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  site: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  address: { flex: 1, gap: 4 },
  total: { padding: 15, borderRadius: Corners.control, backgroundColor: Colors.green_25_172_0 },
});
