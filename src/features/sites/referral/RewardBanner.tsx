import { StyleSheet, View } from 'react-native';

import { shadow } from '@/components/frame/shadow';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';

const rewards = [
  { sum: '5 triệu VNĐ', condition: 'khi nhập đủ thông tin bắt buộc' },
  { sum: '10 triệu VNĐ', condition: 'khi nhập đầy đủ thông tin' },
];

/** What premises earn, by how much is told of them. */
export const RewardBanner = () => (
  <View style={styles.banner}>
    {rewards.map(({ sum, condition }) => (
      <View key={sum} style={styles.reward}>
        <Text color={Colors.dark} style={styles.text}>
          Nhận ngay{' '}
          <Text face="bold" color={Colors.primaryKeyColor}>
            {sum}
          </Text>
        </Text>
        <Text size={12} color={Colors.warm_grey} style={styles.text}>
          {condition}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  banner: { ...shadow(8), flexDirection: 'row', paddingVertical: 8 },
  reward: { flex: 1, gap: 2, paddingHorizontal: 8 },
  text: { textAlign: 'center' },
});
