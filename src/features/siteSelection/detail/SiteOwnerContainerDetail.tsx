import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { Icon } from '@/components/icons/Icon';
import { DefaultAvatar } from '@/components/media/DefaultAvatar';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';
import { useCall } from '@/features/sites/shared/useCall';

import type { WholeSite } from '../siteById';

export function SiteOwnerContainerDetail({ data: { owner_name, owner_phone } }: { data: WholeSite }) {
  const call = useCall();
  return (
    <Card style={styles.card}>
      <DefaultAvatar width={60} height={60} />
      <View style={styles.facts}>
        <Title>{owner_name}</Title>
        <Text color={Colors.warm_grey}>{owner_phone}</Text>
      </View>
      <Touchable onPress={() => void call(owner_phone)} style={styles.call}>
        <Icon materialIcon="phone" size={30} color={Colors.blue} />
        <Text color={Colors.blue}>Liên hệ</Text>
      </Touchable>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  facts: { flex: 1, gap: 4 },
  call: { alignItems: 'center', minWidth: 60, minHeight: 44 },
});
