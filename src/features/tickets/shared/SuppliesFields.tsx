import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { RemoveButton } from '@/components/buttons/RemoveButton';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { InputTitle } from '@/components/inputs/InputTitle';
import { readWhole } from '@/components/inputs/readWhole';
import { Text } from '@/components/Text';
import { FontSizes } from '@/config/theme/Fonts';
import { systemAlert } from '@/platform/systemAlert';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { StoreInventoryItem } from './getInventory';

/** Material of the store that goes into a repair. */
export interface Supply {
  code: string;
  name: string;
  quantity: number;
}

interface Props {
  /** A line that waits for its material is null. A quantity is 0 only while it is typed anew. */
  supplies: readonly (Supply | null)[];
  onChange: (supplies: readonly (Supply | null)[]) => void;
}

/** What the work will take from the store, a line each. */
export function SuppliesFields({ supplies, onChange }: Props) {
  const dispatch = useAppDispatch();

  const put = (index: number, changed: Supply) =>
    onChange(supplies.map((supply, other) => (other === index ? changed : supply)));

  const choose = (index: number) =>
    dispatch(
      actions.navChangeScreen({
        screenName: 'SUPPLIES_LIST_SCREEN',
        onSelected: ({ itemId: code, itemName }: StoreInventoryItem) => {
          if (supplies.some((supply) => supply?.code === code)) {
            void systemAlert('Thông báo', 'Bạn đã chọn vật tư này');
          } else put(index, { code, name: itemName ?? '', quantity: 1 });
        },
      }),
    );

  return (
    <View>
      <Text role="heading" face="demiBold" size={FontSizes.medium} style={styles.heading}>
        Thông tin Vật tư
      </Text>
      {supplies.map((supply, index) => (
        <View key={index} style={styles.line}>
          <View style={styles.name}>
            <InputDropDown
              title="Vật tư"
              placeholder="Chọn vật tư"
              value={supply?.name}
              onPress={() => choose(index)}
            />
          </View>
          <View style={styles.quantity}>
            <InputTitle
              isQuantity
              title="Số lượng"
              value={supply ? String(supply.quantity || '') : '0'}
              onChangeText={(typed) =>
                supply && put(index, { ...supply, quantity: Number(readWhole(typed)) })
              }
              inputProps={{
                editable: supply !== null,
                maxLength: 6,
                selectTextOnFocus: true,
                onBlur: () => supply?.quantity === 0 && put(index, { ...supply, quantity: 1 }),
              }}
            />
          </View>
          <RemoveButton
            materialIcon="trash-can-outline"
            name={`vật tư ${index + 1}`}
            onPress={() => onChange(supplies.filter((_, other) => other !== index))}
          />
        </View>
      ))}
      <Button outlined text="Thêm vật tư" style={styles.more} onPress={() => onChange([...supplies, null])} />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { marginBottom: 6, marginHorizontal: 5 },
  line: { flexDirection: 'row', gap: 6 },
  name: { flex: 1 },
  quantity: { width: 96 },
  more: { marginBottom: 10 },
});
