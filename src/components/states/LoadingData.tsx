import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';

import { Text } from '../Text';
import { Spinner } from './Spinner';

/** Stands where a record or a list will be, until its first data are there. */
export const LoadingData = () => (
  <View style={styles.area}>
    {/* The text says the same. */}
    <View aria-hidden>
      <Spinner size="large" />
    </View>
    <Text color={Colors.warm_grey}>Đang tải dữ liệu</Text>
  </View>
);

const styles = StyleSheet.create({
  area: { flexGrow: 1, minHeight: 160, gap: 12, alignItems: 'center', justifyContent: 'center' },
});
