import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { BottomSheet } from '@/components/sheets/BottomSheet';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Touchable } from '@/components/Touchable';
import { TouchArea } from '@/components/TouchArea';
import type { CovidLevel } from '@/store/user/Employee';

import { FeaturePicture } from './shared/pictures/FeaturePicture';

/** Says how dangerous an epidemic is where the store stands. */
export function CovidAlert({ level }: { level: CovidLevel }) {
  const [isOpen, setIsOpen] = useState(false);
  const { height } = useWindowDimensions();
  const close = () => setIsOpen(false);
  return (
    <View style={styles.band}>
      <View style={styles.row}>
        <FeaturePicture icon="ic_alert_covid" size={28} />
        <Text face="demiBold" style={styles.fill}>
          Thông tin cảnh báo dịch bệnh Covid-19
        </Text>
        <View style={[styles.badge, { backgroundColor: level.color ?? Colors.warm_grey }]}>
          <Text face="demiBold" size={FontSizes.micro} color={Colors.white}>
            {level.name}
          </Text>
        </View>
      </View>
      <Text>
        Khu vực cửa hàng của bạn đang nằm trong vùng <Text face="bold">{level.name}</Text>
      </Text>
      <Text color={Colors.warm_grey}>{level.description}</Text>
      <Touchable onPress={() => setIsOpen(true)} style={styles.more}>
        <Text face="medium" color={Colors.blue}>
          Tìm hiểu thêm
        </Text>
      </Touchable>
      <BottomSheet visible={isOpen} height={height * 0.7} onClose={close}>
        <ScrollView keyboardShouldPersistTaps="handled">
          <TouchArea onPress={close} style={styles.content}>
            <Text size={FontSizes.medium} style={styles.text}>
              {level.content}
            </Text>
          </TouchArea>
        </ScrollView>
      </BottomSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingHorizontal: 12, paddingTop: 10, gap: 4, backgroundColor: Colors.orange_5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fill: { flex: 1 },
  badge: { paddingHorizontal: 10, paddingVertical: 3, borderRadius: 10 },
  more: { minHeight: 40, alignSelf: 'flex-start', justifyContent: 'center' },
  content: { minHeight: '100%', padding: 20 },
  text: { lineHeight: 26 },
});
