import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { FieldTitle } from '@/components/inputs/FieldTitle';
import { Colors } from '@/config/theme/Colors';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { MissingProduct } from './MissingProduct';
import { MissingProductLine } from './MissingProductLine';

interface Props {
  lines: readonly MissingProduct[];
  /** A state's setter, or anything that takes a change in its manner. */
  onChange: (change: (lines: readonly MissingProduct[]) => readonly MissingProduct[]) => void;
}

/** The products that a report is about. */
export function MissingProductList({ lines, onChange }: Props) {
  const dispatch = useAppDispatch();
  const onAddProduct = (line: MissingProduct) => onChange((held) => [...held, line]);
  return (
    <View style={styles.list}>
      <View style={styles.head}>
        <View style={styles.title}>
          <FieldTitle title="Sản phẩm" />
        </View>
        <IconButton
          materialIcon="plus"
          label="Thêm sản phẩm"
          size={28}
          color={Colors.primaryKeyColor}
          onPress={() => dispatch(actions.navReportOOSProduct({ onAddProduct }))}
        />
      </View>
      {lines.map((line, index) => (
        <MissingProductLine
          key={index}
          line={line}
          onRemove={() => onChange((held) => held.filter((_, position) => position !== index))}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { marginBottom: 10 },
  head: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
});
