import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageProgress } from '@/components/media/ImageProgress';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';

import type { GiftCustomer } from './CustomerStamp';

interface Props {
  user: GiftCustomer;
  /** What the customer's number in the loyalty programme is called. */
  idName?: string;
  /** Stands at the right. */
  children?: ReactNode;
}

/** Who the customer is. */
export const GiftCustomerInfo = ({ user, idName = 'TLQ ID', children }: Props) => (
  <View style={styles.row}>
    <ImageProgress circle type="profile" source={{ uri: user.avatar }} style={styles.avatar} />
    <View style={styles.texts}>
      <Title>{user.name}</Title>
      <Text>{`${user.phone?.[0] ?? ''} • ${idName} - ${user.code ?? ''}`}</Text>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  avatar: { width: 48, height: 48 },
  texts: { flex: 1, gap: 4 },
});
