import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Text } from '@/components/Text';
import { Colors } from '@/components/theme/Colors';
import { FontSizes } from '@/components/theme/Fonts';
import type { StoreRecord } from '@/store/user/Employee';

import { HomeItemStore } from './HomeItemStore';

interface Props {
  data: readonly StoreRecord[];
  /** The row chosen at first; one that isn't in the list chooses none. */
  indexInit: number;
  onPressChooseStore: (store: StoreRecord) => void;
}

/** Asks which of several stores the employee stands in. */
export function HomeModalChose({ data, indexInit, onPressChooseStore }: Props) {
  const [indexSelect, setIndexSelect] = useState(indexInit);
  const chosen = data[indexSelect];
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text accessibilityRole="header" face="demiBold" size={FontSizes.h18} color={Colors.white}>
          Chọn một cửa hàng dưới đây
        </Text>
      </View>
      <FlatList
        style={styles.list}
        data={data}
        keyExtractor={(_, index) => String(index)}
        extraData={indexSelect}
        renderItem={({ item, index }) => (
          <HomeItemStore
            item={item}
            index={index}
            isSelected={index === indexSelect}
            onPress={setIndexSelect}
          />
        )}
      />
      <View style={styles.foot}>
        <Button
          text="Chọn"
          disabled={!chosen}
          style={styles.button}
          onPress={() => chosen && onPressChooseStore(chosen)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '92%',
    maxWidth: 480,
    maxHeight: '88%',
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  head: {
    minHeight: 60,
    padding: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.primaryKeyColor,
  },
  list: { flexGrow: 0, flexShrink: 1 },
  foot: {
    padding: 12,
    alignItems: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.warm_grey,
  },
  button: { minWidth: 150 },
});
