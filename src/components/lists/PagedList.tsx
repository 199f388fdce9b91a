import { StyleSheet, View } from 'react-native';

import { pageInset } from '@/config/theme/Shapes';

import { RowList, type RowListProps } from './RowList';

/** A `RowList` of cards: each has its place between the edges. */
export const PagedList = <Row,>({ renderItem, ...list }: RowListProps<Row>) => (
  <RowList
    {...list}
    renderItem={(row, index) => <View style={styles.place}>{renderItem(row, index)}</View>}
  />
);

const styles = StyleSheet.create({ place: { paddingHorizontal: pageInset } });
