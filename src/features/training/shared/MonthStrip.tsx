import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { MonthTabs } from '@/components/dates/MonthTabs';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { useThisYear } from '@/platform/useToday';

/** The months of this year, to choose one. */
export function MonthStrip(props: ComponentProps<typeof MonthTabs>) {
  return (
    <View style={styles.band}>
      <Text role="heading" face="demiBold" size={FontSizes.medium} color={Colors.blue} style={styles.title}>
        Tháng {props.value}, {useThisYear()}
      </Text>
      <MonthTabs {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { backgroundColor: Colors.white, borderBottomWidth: 1, borderBottomColor: Colors.greyBorder },
  title: { paddingTop: 12, textAlign: 'center' },
});
