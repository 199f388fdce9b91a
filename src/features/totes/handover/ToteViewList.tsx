import { StyleSheet } from 'react-native';

import { Card } from '@/components/Card';
import { ExpandableList } from '@/components/details/ExpandableList';
import { IconText } from '@/components/details/IconText';
import { SectionHeader } from '@/components/details/SectionHeader';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { EmptyView } from '@/components/states/EmptyView';
import { useRoute } from '@/navigation/useRoute';

import type { Tote } from './ToteInfoParams';

const groupByType = (totes: readonly Tote[]) => {
  const groups = new Map<string, Tote[]>();
  for (const tote of totes) groups.set(tote.type ?? '', [...(groups.get(tote.type ?? '') ?? []), tote]);
  return [...groups].map(([title, data]) => ({ title, data }));
};

/** Totes by their type, each with where it comes from and where it goes. */
export function ToteViewList() {
  const { data } = useRoute<'ToteViewList'>().params;
  const sections = groupByType(data);
  return (
    <BarFrame title="Danh sách đơn hàng">
      <ScrollBody>
        <ExpandableList
          dataSource={sections}
          headerKey="title"
          memberKey="data"
          renderSectionHeaderX={(type, section, isOpen) => (
            <Card style={styles.head}>
              <SectionHeader
                title={`Thùng ${type}`}
                count={String(sections[section]?.data.length)}
                isOpen={isOpen}
              />
            </Card>
          )}
          renderRow={({ from_location, to_location }) => (
            <Card>
              <IconText materialIcon="map-marker" text={`Giao từ: ${from_location ?? ''}`} />
              <IconText materialIcon="truck-delivery" text={`Đến: ${to_location ?? ''}`} />
              <IconText materialIcon="package-variant" text="Số lượng: 1" />
            </Card>
          )}
        />
        {sections.length === 0 ? <EmptyView text="Không có tote nào" /> : null}
      </ScrollBody>
    </BarFrame>
  );
}

const styles = StyleSheet.create({ head: { paddingVertical: 0 } });
