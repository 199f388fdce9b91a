import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { Card } from '@/components/Card';
import { IconText } from '@/components/details/IconText';
import { Line } from '@/components/details/Line';
import { StatusChip } from '@/components/details/StatusChip';
import { Icon } from '@/components/icons/Icon';
import { PersonPicture } from '@/components/media/PersonPicture';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { Touchable } from '@/components/Touchable';
import { dateText } from '@/components/utils/dateText';
import { joinKnown } from '@/components/utils/joinKnown';
import { lookOfSlip } from '@/config/slipStatus';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { formatStoreName, getStoresDifferentFrom } from '../shared/formatStoreName';
import { partsOf, type Slip } from '../shared/slipQueries';

interface Props {
  slip: Slip;
  onPressItem: () => void;
  onPressDriver: () => void;
  /** Absent where the employee can't do anything with the slip. */
  onPressAction?: () => void;
}

/** A slip of the store that sends it. */
export function ItemExportWH({ slip, onPressItem, onPressDriver, onPressAction }: Props) {
  const { code, created_at, shipper, user } = slip;
  const look = lookOfSlip(slip);
  const driver = joinKnown([shipper?.license_plate_number, shipper?.name]);
  return (
    <Card style={[styles.card, { borderLeftColor: look.color }]}>
      <View style={styles.row}>
        <Touchable onPress={onPressItem} style={styles.slip}>
          <View style={styles.head}>
            <Title>{code}</Title>
            <Text color={Colors.warm_grey}>{dateText(created_at, 'DD/MM/YYYY')}</Text>
          </View>
          <StatusChip {...look} />
          <IconText materialIcon="truck-outline" text={driver || 'Chưa có shipper'} />
          <IconText
            materialIcon="map-marker-outline"
            text={formatStoreName(getStoresDifferentFrom(partsOf(slip)))}
          />
        </Touchable>
        {onPressAction ? (
          <IconButton
            materialIcon="dots-horizontal"
            label={`Thao tác với phiếu ${code}`}
            size={26}
            color={Colors.warm_grey}
            onPress={onPressAction}
          />
        ) : null}
      </View>
      {user ? (
        <>
          <Line />
          <Touchable
            onPress={onPressDriver}
            label={joinKnown(['Nhật ký', user.name], ': ')}
            style={styles.creator}
          >
            <Text size={FontSizes.micro} color={Colors.warm_grey} style={styles.name}>
              {user.name}
            </Text>
            <PersonPicture avatar={user.avatar} size={20} />
            <Icon materialIcon="chevron-down" size={18} color={Colors.warm_grey} />
          </Touchable>
        </>
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { borderLeftWidth: 5, paddingBottom: 0, paddingRight: 4 },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  slip: { flex: 1, gap: 6, paddingBottom: 6 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 10 },
  creator: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 6,
    paddingRight: 8,
  },
  name: { flexShrink: 1 },
});
