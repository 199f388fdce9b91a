import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { Icon } from '@/components/icons/Icon';
import { CheckBox } from '@/components/inputs/CheckBox';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { openAddress } from '@/platform/openAddress';

import type { Rack } from './Rack';

interface Props {
  item: Rack;
  isTicked: boolean;
  onPressCheck: () => void;
}

/** One rack. A tap opens its drawing; beside it stands whether somebody has checked it, or the box to tick it. */
export const PogRackItem = ({ item, isTicked, onPressCheck }: Props) => {
  const { code, fileName, file, updatedAt, isChecked } = item;
  return (
    <Card style={styles.card}>
      <Touchable disabled={!file} onPress={() => file && openAddress(file)} style={styles.rack}>
        <View style={styles.badge}>
          <Icon materialIcon="file-pdf-box" size={26} color={Colors.white} />
        </View>
        <View style={styles.texts}>
          <Title size={FontSizes.h18}>{code}</Title>
          <Text color={Colors.warm_grey} numberOfLines={2}>
            {fileName}
          </Text>
        </View>
      </Touchable>
      <View style={styles.state}>
        {updatedAt ? <Text color={Colors.warm_grey}>{dayjs(updatedAt).format('DD-MM-YYYY')}</Text> : null}
        {isChecked ? (
          <View style={styles.checked} role="img" aria-label={`${code} đã kiểm tra`}>
            <Icon materialIcon="check-bold" size={24} color={Colors.green_25_172_0} />
          </View>
        ) : (
          <CheckBox value={isTicked} onValueChange={onPressCheck} label={`Chọn ${code}`} />
        )}
      </View>
    </Card>
  );
};

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', paddingVertical: 6 },
  rack: { flex: 1, minHeight: 64, flexDirection: 'row', alignItems: 'center', gap: 12 },
  badge: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.primaryKeyColor,
  },
  texts: { flex: 1, gap: 2 },
  state: { alignItems: 'center' },
  checked: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
