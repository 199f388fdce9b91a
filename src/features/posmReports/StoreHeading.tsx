/*
 * Draws the lines at the head of a page: the store's code and place in grey, then a title, each
 * left out when there is nothing for it.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { pageInset } from '@/config/theme/Shapes';
import { useAppSelector } from '@/store/hooks';
import type { StoreRecord } from '@/store/user/Employee';

/**
 * Empty parts go before the join, so address 'A' and province 'C' without a district give 'A , C'
 * and no doubled comma.
 */
const placeOf = ({ address, district, province }: StoreRecord) =>
  [address, district, province].filter(Boolean).join(' , ');

interface Props {
  title?: string | null;
  /** The employee's store of the moment, if not given. */
  store?: StoreRecord | null;
}

/** The store that a page is about, and what it is about there. */
export function StoreHeading({ title, store: given }: Props) {
  const current = useAppSelector((state) => state.user.store);
  // Only undefined falls back to the current store. A null from the caller is kept and hides the
  // store's line, where `??` would show the current store instead.
  const store = given === undefined ? current : given;
  return (
    <View style={styles.heading}>
      {store ? (
        <Text color={Colors.warm_grey}>{[store.code, placeOf(store)].filter(Boolean).join(' - ')}</Text>
      ) : null}
      {title ? (
        <Title role="heading" size={FontSizes.h18}>
          {title}
        </Title>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: pageInset, paddingTop: 10, paddingBottom: 4, gap: 6 },
});
