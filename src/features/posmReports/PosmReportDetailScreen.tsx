/*
 * Shows the places of one channel report, drawn from the navigation params: the tapped row arrives
 * as `item`, and its positions go to the list as a fixed source, so they are not requested again
 * here. The heading above them names the opened store and the channel. Each position becomes a
 * card with its booking state and its first campaign.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { StatusChip } from '@/components/details/StatusChip';
import { BarFrame } from '@/components/frame/BarFrame';
import { fixedList } from '@/components/lists/fixedList';
import { PagedList } from '@/components/lists/PagedList';
import { useOpenedStore } from '@/components/stores/useOpenedStore';
import { Title } from '@/components/Title';
import { Colors } from '@/config/theme/Colors';
import { useRoute } from '@/navigation/useRoute';

import { runOf } from './campaignDays';
import { CardLine } from './CardLine';
import type { PosmChannelReport, PosmReportPosition } from './reportApi';
import { StoreHeading } from './StoreHeading';

/** The store's places of one kind, and what hangs there. */
export function PosmReportDetailScreen() {
  // Null or absent positions become an empty list below.
  const { positions, name_vi } = useRoute<'DETAIL_REPORT_NEW_SCREEN'>().params.item;
  const store = useOpenedStore();
  return (
    <BarFrame title="Chi Tiết Báo cáo POSM">
      <PagedList
        source={fixedList(positions ?? [], () => null)}
        header={<StoreHeading store={store} title={name_vi} />}
        renderItem={(position) => <PositionCard position={position} />}
      />
    </BarFrame>
  );
}

function PositionCard({ position: { name, isBooked, campaign } }: { position: PosmReportPosition }) {
  // Only the first campaign is shown. For a position without campaigns this is undefined; runOf
  // then takes its default of {} and gives an empty text.
  const first = campaign?.[0];
  return (
    <Card>
      <View style={styles.head}>
        <Title style={styles.name}>Vị trí: {name}</Title>
        <StatusChip
          text={isBooked ? 'Booked' : 'Available'}
          color={isBooked ? Colors.green : Colors.orange}
        />
      </View>
      <CardLine label="Chương trình:" value={first?.name} />
      <CardLine label="Thương hiệu:" value={first?.brands?.[0]?.name} />
      <CardLine label="Thời gian:" value={runOf(first)} />
    </Card>
  );
}

export interface ChannelParams {
  /**
   * The whole row travels, since the screen reads the positions from it and not by an id.
   */
  item: PosmChannelReport;
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
});
