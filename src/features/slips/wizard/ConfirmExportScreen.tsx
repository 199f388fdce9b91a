import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { Line } from '@/components/details/Line';
import { StatusChip } from '@/components/details/StatusChip';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { PersonPicture } from '@/components/media/PersonPicture';
import { SpokenText } from '@/components/SpokenText';
import { Text } from '@/components/Text';
import { lookOfSlip } from '@/config/slipStatus';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { useAppSelector } from '@/store/hooks';

import type { Driver } from '../drivers/useDriverSearch';
import { mayEdit, type Slip } from '../shared/slipQueries';
import { destinationsOf, placesWithoutStore, type Destination } from './Destination';
import { ItemExportResult } from './ItemExportResult';

interface Props {
  driver: Driver | null;
  choseStores: readonly Destination[];
  /** When the step was opened. */
  time: number;
  /** What a colleague has made of the slip since it was opened here. */
  moved?: Slip;
}

/** The third step: the slip as it will be sent. */
export function ConfirmExportScreen({ driver, choseStores, time, moved }: Props) {
  const user = useAppSelector((state) => state.user);
  const mayBeSent = !moved || mayEdit(moved);
  const leftOut = placesWithoutStore(choseStores);
  return (
    <ScrollBody contentContainerStyle={styles.page}>
      {moved ? (
        <>
          <SpokenText color={Colors.red2}>Phiếu vừa được cập nhật thành:</SpokenText>
          <ItemExportResult
            title={moved.code}
            driver={moved.shipper}
            choseStores={destinationsOf(moved)}
            color={lookOfSlip(moved).color}
          >
            <StatusChip {...lookOfSlip(moved)} />
          </ItemExportResult>
          <Text color={Colors.red2}>
            {mayBeSent
              ? 'Nếu bạn tiếp tục, phiếu sẽ được thay bằng nội dung dưới đây.'
              : 'Phiếu này không còn sửa được nữa, nên nội dung dưới đây không gửi được.'}
          </Text>
        </>
      ) : null}
      {mayBeSent ? (
        <Text size={FontSizes.h18} color={Colors.dark} style={styles.prompt}>
          {'Bấm xác nhận để hoàn thành phiếu \nxuất kho của bạn'}
        </Text>
      ) : null}
      {mayBeSent && leftOut.length > 0 ? (
        <SpokenText color={Colors.red2}>
          {`Điểm giao ${leftOut.join(', ')} chưa chọn cửa hàng nên không có trong phiếu.`}
        </SpokenText>
      ) : null}
      <ItemExportResult
        title={`PX${dayjs(time).format('DDMMYYYY.HHmm')}`}
        driver={driver}
        choseStores={choseStores}
        color={Colors.green}
      >
        <Line />
        <View style={styles.creator}>
          <Text size={FontSizes.micro} color={Colors.warm_grey}>
            {user.name}
          </Text>
          <PersonPicture avatar={user.avatar} size={20} />
        </View>
      </ItemExportResult>
    </ScrollBody>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16 },
  prompt: { textAlign: 'center', paddingVertical: 8 },
  creator: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 6 },
});
