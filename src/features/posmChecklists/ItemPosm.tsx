import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { StatusChip } from '@/components/details/StatusChip';
import { CheckBox } from '@/components/inputs/CheckBox';
import { ImageProgress } from '@/components/media/ImageProgress';
import { PhotoViewer } from '@/components/media/PhotoViewer';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { Touchable } from '@/components/Touchable';
import { dateText } from '@/components/utils/dateText';
import { checkListColorOf, isClosedLine } from '@/config/checkListStatus';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners } from '@/config/theme/Shapes';

import type { CheckListLine } from './checkListLines';

interface Props {
  line: CheckListLine;
  isPromotion: boolean;
  isTicked: boolean;
  onTick: () => void;
}

const DAY = 'DD/MM/YYYY';

/** One thing that a store is to receive. */
export function ItemPosm({ line, isPromotion, isTicked, onTick }: Props) {
  const [page, setPage] = useState<number | null>(null);
  const { item_info: item, status, status_id, run_from, run_to, delivery_at } = line;
  const images = item?.images ?? [];
  const discounts = (item?.productVariants ?? []).flatMap(({ retailDiscounts }) => retailDiscounts ?? []);
  return (
    <Card>
      <View style={styles.head}>
        <Touchable
          label={`Phóng to ${item?.name ?? ''}`}
          disabled={images.length === 0}
          style={styles.picture}
          onPress={() => setPage(0)}
        >
          <ImageProgress source={{ uri: images[0] }} resizeMode="contain" style={styles.image} />
          {images.length > 0 ? (
            <Text size={12} color={Colors.white} style={styles.enlarge}>
              Phóng to
            </Text>
          ) : null}
        </Touchable>
        <View style={styles.name}>
          <Title>{item?.name}</Title>
          {isClosedLine(line) ? <StatusChip text={status ?? ''} color={checkListColorOf(status_id)} /> : null}
        </View>
        {isClosedLine(line) ? null : (
          <CheckBox label={`Chọn ${item?.name ?? ''}`} value={isTicked} onValueChange={onTick} />
        )}
      </View>
      <View style={styles.facts}>
        {isPromotion ? (
          <>
            <Fact title="Số lượng còn lại" value={String(line.on_hand ?? '')} />
            <Fact title="Số lượng tối thiểu" value={String(line.min ?? '')} />
          </>
        ) : (
          <Fact title="Số lượng" value={`${line.quantity ?? ''} ${item?.unit ?? ''}`} />
        )}
        <Fact title="Thời gian áp dụng" value={`${dateText(run_from, 'DD/MM')} - ${dateText(run_to, DAY)}`} />
        <Fact title="Thời gian giao hàng dự kiến" value={dateText(delivery_at, DAY)} />
      </View>
      <Text size={FontSizes.small} color={Colors.warm_grey}>
        Chương trình khuyến mãi
      </Text>
      {discounts.length === 0 ? <Text color={Colors.dark}>Không có</Text> : null}
      {discounts.map(({ name, start_time, end_time }, index) => (
        <View key={index}>
          <Text face="medium" color={Colors.dark}>
            {name}
          </Text>
          <Text size={FontSizes.small} color={Colors.warm_grey}>
            {`${dateText(start_time, DAY)} - ${dateText(end_time, DAY)}`}
          </Text>
        </View>
      ))}
      <PhotoViewer images={images} page={page} onClose={() => setPage(null)} />
    </Card>
  );
}

const Fact = ({ title, value }: { title: string; value: string }) => (
  <View style={styles.fact}>
    <Text size={FontSizes.small} color={Colors.warm_grey}>
      {title}
    </Text>
    <Text face="medium" color={Colors.dark}>
      {value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', gap: 12 },
  picture: { width: 90, height: 90, overflow: 'hidden', borderRadius: Corners.control },
  image: { width: 90, height: 90 },
  enlarge: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingVertical: 3,
    textAlign: 'center',
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  name: { flex: 1, gap: 6 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, rowGap: 8 },
  fact: { width: '48%' },
});
