/*
 * Lists channel reports with a search by name, one card each with its counts of places. The store,
 * the typed name and the loading are left to StoreSearchScreen, which hands them as one question
 * to ListPosmApi. A tap dispatches a navigation action that carries the whole row, because the
 * detail screen draws its positions from that row.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { Colors } from '@/config/theme/Colors';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { ListPosmApi, type PosmChannelReport } from './reportApi';
import { StoreSearchScreen } from './StoreSearchScreen';

/** How the store's places for advertising are used, by kind. */
export function PosmReportScreen() {
  const dispatch = useAppDispatch();
  return (
    <StoreSearchScreen
      title="Báo cáo POSM"
      placeholder="Nhập tên channel cần tìm kiếm"
      filter={{}}
      load={ListPosmApi}
      renderItem={(item) => (
        <ChannelCard
          channel={item}
          onPress={() => dispatch(actions.navChangeScreen({ screenName: 'DETAIL_REPORT_NEW_SCREEN', item }))}
        />
      )}
    />
  );
}

/**
 * The three counts are printed as they come in the row; none is worked out from the other two.
 */
const ChannelCard = ({ channel, onPress }: { channel: PosmChannelReport; onPress: () => void }) => (
  <Card onPress={onPress}>
    <Title>{channel.name_vi}</Title>
    <View style={styles.row}>
      <Text>Số lượng vị trí: {channel.totalPositions}</Text>
      <Text face="medium" color={Colors.primaryKeyColor}>
        Xem chi tiết
      </Text>
    </View>
    <View style={styles.row}>
      <Text>Đang có quảng cáo: {channel.totalHasAds}</Text>
      <Text>Trống: {channel.totalNoAds}</Text>
    </View>
  </Card>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
});
