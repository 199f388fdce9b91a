import { StyleSheet } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { Corners, pageInset } from '@/config/theme/Shapes';

import { Line } from '../details/Line';
import { ClosableTitle } from './ClosableTitle';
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
        <ClosableTitle title={title} onClose={layer.onClose} style={styles.head} />
        <Line />
      </>
    ) : null}
    {children}
  </SheetLayer>
);

const styles = StyleSheet.create({
  sheet: {
    overflow: 'hidden',
    borderTopLeftRadius: Corners.card,
    borderTopRightRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  head: { paddingLeft: pageInset, paddingRight: 6, paddingVertical: 8 },
});
