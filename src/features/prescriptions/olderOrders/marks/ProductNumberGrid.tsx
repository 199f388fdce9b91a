import { StyleSheet, View } from 'react-native';

import { CheckBox } from '@/components/inputs/CheckBox';

import { isFree, itemsOf, productNumbers, toggleItem, type ProductMarks } from './productMarks';

export interface MarkProps {
  marks: ProductMarks;
  onChange: (marks: ProductMarks) => void;
}

/** The ten numbers, to be marked as sold or for one reason. Those that are marked elsewhere are greyed. */
export const ProductNumberGrid = ({ marks, onChange, value }: MarkProps & { value: number }) => (
  <View style={styles.grid}>
    {productNumbers.map((item) => (
      <View key={item} style={styles.number}>
        <CheckBox
          showsLabel
          label={String(item)}
          value={itemsOf(marks, value).includes(item)}
          visible={isFree(marks, item, value)}
          onValueChange={() => onChange(toggleItem(marks, item, value))}
        />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingLeft: 5 },
  number: { width: '25%' },
});
