import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { pageInset } from '@/config/theme/Shapes';

import { Card } from '../Card';
import { Icon } from '../icons/Icon';
import { Text } from '../Text';
import { StoreBadge } from './StoreBadge';

export interface ListedStore {
  code?: string | null;
  address?: string | null;
  district?: string | null;
  /** Marked as chosen, or not, where the list shows marks. */
  select?: boolean;
}

interface Props {
  item: ListedStore;
  /** Several stores can be marked together. */
  isSeveral?: boolean;
  onPress: () => void;
}

export const storePlace = ({ address, district }: ListedStore) =>
  [address, district].filter(Boolean).join(', ');

/** A store in a list to choose from. */
export function StoreListItem({ item, isSeveral = false, onPress }: Props) {
  const { code, select } = item;
  return (
    <Card
      onPress={onPress}
      {...(select === undefined
        ? {}
        : { accessibilityRole: isSeveral ? 'checkbox' : 'radio', accessibilityState: { checked: select } })}
      style={[styles.card, select && styles.chosen]}
    >
      <StoreBadge />
      <View style={styles.texts}>
        <Text face="demiBold" size={FontSizes.h18}>
          {code}
        </Text>
        <Text color={Colors.warm_grey}>{storePlace(item)}</Text>
      </View>
      {select ? <Icon materialIcon="check-circle" size={24} color={Colors.blue} /> : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: pageInset,
    borderWidth: 2,
    borderColor: Colors.transparent,
  },
  chosen: { borderColor: Colors.blue },
  texts: { flex: 1, gap: 2 },
});
