import { StyleSheet, View } from 'react-native';

import { RemoveButton } from '@/components/buttons/RemoveButton';
import { Card } from '@/components/Card';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { InputTitle } from '@/components/inputs/InputTitle';
import { readWhole } from '@/components/inputs/readWhole';
import { Title } from '@/components/Title';
import { Colors } from '@/config/theme/Colors';

import { units, type Destination, type Unit } from './Destination';

interface Props {
  choseStore: Destination;
  index: number;
  /** These get the index. They are the same for all destinations: a digit in one of them draws no other anew. */
  onPressStore: (index: number) => void;
  onPressClose: (index: number) => void;
  onChangeText: (index: number, unit: Unit, text: string) => void;
}

/** One destination: its store and three counts. */
export const ItemChooseStore = ({ choseStore, index, onPressStore, onPressClose, onChangeText }: Props) => (
  <Card style={styles.card}>
    <View style={styles.head}>
      <Title role="heading">{`Điểm giao ${index + 1}`}</Title>
      {index > 0 ? (
        <RemoveButton
          materialIcon="close"
          name={`điểm giao ${index + 1}`}
          onPress={() => onPressClose(index)}
        />
      ) : null}
    </View>
    <InputDropDown
      value={choseStore.store?.code ?? undefined}
      placeholder="Bấm chọn cửa hàng"
      onPress={() => onPressStore(index)}
      containerStyle={styles.field}
    />
    <View style={styles.counts}>
      {units.map(({ key, name }) => (
        <View key={key} style={styles.count}>
          <InputTitle
            isQuantity
            title={name}
            value={choseStore[key]}
            onChangeText={(text) => onChangeText(index, key, readWhole(text))}
            containerStyle={styles.field}
            inputProps={{
              accessibilityLabel: `${name}, điểm giao ${index + 1}`,
              placeholder: '0',
              // The service counts no further.
              maxLength: 9,
              selectTextOnFocus: true,
            }}
          />
        </View>
      ))}
    </View>
  </Card>
);

const styles = StyleSheet.create({
  card: { marginBottom: 10, paddingBottom: 2 },
  head: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  field: { borderColor: Colors.greyBorder },
  counts: { flexDirection: 'row', gap: 8 },
  count: { flex: 1 },
});
