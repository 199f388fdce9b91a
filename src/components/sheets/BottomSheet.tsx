import { StyleSheet, View } from 'react-native';

import { IconButton } from '../buttons/IconButton';
import { Line } from '../details/Line';
import { Text } from '../Text';
import { Colors } from '../theme/Colors';
import { FontSizes } from '../theme/Fonts';
import type { SheetLayerProps } from './SheetLayer';
import { SheetLayer } from './SheetLayer';

interface BottomSheetProps extends Omit<SheetLayerProps, 'style'> {
  title?: string;
  /** As tall as what it holds unless told otherwise; never taller than the window. */
  height?: number;
}

export const BottomSheet = ({ title, height, children, ...layer }: BottomSheetProps) => (
  <SheetLayer style={[styles.sheet, { height }]} {...layer}>
    {title ? (
      <>
        <View style={styles.head}>
          <Text role="heading" face="bold" size={FontSizes.h20} color={Colors.dark} style={styles.title}>
            {title}
          </Text>
          <IconButton materialIcon="close" size={30} color={Colors.blue} onPress={layer.onClose} />
        </View>
        <Line />
      </>
    ) : null}
    {children}
  </SheetLayer>
);

const styles = StyleSheet.create({
  sheet: {
    overflow: 'hidden',
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: Colors.white,
  },
  head: { flexDirection: 'row', alignItems: 'center', paddingLeft: 15, paddingRight: 5, paddingVertical: 8 },
  title: { flex: 1 },
});
