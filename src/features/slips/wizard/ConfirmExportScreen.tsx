import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { IconText } from '@/components/details/IconText';
import { Line } from '@/components/details/Line';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { useAppSelector } from '@/store/hooks';
import { PersonPicture } from '@/components/media/PersonPicture';

import type { Driver } from '../drivers/useDriverSearch';
import { formatStoreName, getStoresDifferentFrom } from '../shared/formatStoreName';
import { units, type Destination } from './Destination';

interface Props {
  driver: Driver | null;
  choseStores: readonly Destination[];
  /** When the step was opened. */
  time: number;
}

/** The third step: the slip as it will be sent. */
export function ConfirmExportScreen({ driver, choseStores, time }: Props) {
  const user = useAppSelector((state) => state.user);
  return (
    <ScrollBody contentContainerStyle={styles.page}>
      <Text size={FontSizes.h18} color={Colors.dark} style={styles.prompt}>
        {'Bấm xác nhận để hoàn thành phiếu \nxuất kho của bạn'}
      </Text>
      <Card style={styles.card}>
        <Text face="demiBold" size={FontSizes.medium} color={Colors.dark}>
          {`PX${dayjs(time).format('DDMMYYYY.HHmm')}`}
        </Text>
        <IconText
          materialIcon="truck-outline"
          text={driver ? `${driver.license_plate_number} - ${driver.name}` : ''}
          color={Colors.charcoal_grey}
        />
        <IconText
          materialIcon="map-marker-outline"
          text={formatStoreName(getStoresDifferentFrom(choseStores))}
          color={Colors.charcoal_grey}
        />
        {choseStores.map((destination, index) =>
          destination.store ? (
            <Text key={index}>
              <Text face="demiBold">{destination.store.code}:</Text>{' '}
              {units.map(({ key, name }) => `${Number(destination[key])} ${name}`).join(', ')}
            </Text>
          ) : null,
        )}
        <Line />
        <View style={styles.creator}>
          <Text size={FontSizes.micro} color={Colors.warm_grey}>
            {user.name}
          </Text>
          <PersonPicture avatar={user.avatar} size={20} />
        </View>
      </Card>
    </ScrollBody>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16 },
  prompt: { textAlign: 'center', paddingVertical: 8 },
  card: { marginHorizontal: 0, borderLeftWidth: 5, borderLeftColor: Colors.green },
  creator: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 6 },
});
