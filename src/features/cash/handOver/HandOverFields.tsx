import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { CollapsibleSection } from '@/components/details/CollapsibleSection';
import { ChoiceField } from '@/components/inputs/ChoiceField';
import { FieldCard } from '@/components/inputs/FieldCard';
import { FieldTitle } from '@/components/inputs/FieldTitle';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { LoadFailedRow } from '@/components/lists/LoadFailedRow';
import { PhotoTiles } from '@/components/media/PhotoTiles';
import { uploadFileOf } from '@/components/media/PickedImage';
import { UploadedPhotoStrip } from '@/components/media/UploadedPhotoStrip';
import { Spinner } from '@/components/states/Spinner';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import { uploadTo } from '@/data/calls/UploadImageApi';
import { useOverlay } from '@/navigation/useOverlay';
import { useSubmit } from '@/navigation/useSubmit';
import type { UploadFile } from '@/platform/UploadFile';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { ScanQRCodeDriver } from '../cashCalls';
import type { HandOver } from './useHandOver';
import { usePartners } from './usePartners';

interface Props {
  handOver: HandOver;
  /** Nobody may leave the photos out. */
  isForce?: boolean;
  /** Photos that the order has already. They stay. */
  taken?: readonly string[];
  /** The order's number at the courier company, whose driver can then be confirmed by a code. */
  trackingId?: number | string;
}

const upload = uploadTo('cash_collection');

type ConfirmedDriver = Awaited<ReturnType<typeof ScanQRCodeDriver>>;

interface DriverCheckProps {
  trackingId: number | string;
  confirmed: ConfirmedDriver;
  onConfirmed: (driver: ConfirmedDriver) => void;
}

/** Asks the courier company whom it has sent, by the code on the driver's phone. */
function DriverCheck({ trackingId, confirmed, onConfirmed }: DriverCheckProps) {
  const submit = useSubmit();
  const dispatch = useAppDispatch();
  const { tell } = useOverlay();

  function scan() {
    Keyboard.dismiss();
    dispatch(
      actions.navDriverScan({
        onScanReceipt({ sku }) {
          // Whoever shows another code has still to be confirmed.
          onConfirmed(null);
          void submit({
            send: () => ScanQRCodeDriver({ tracking_id: trackingId, qr_data: sku }),
            onSent: (driver) =>
              driver ? onConfirmed(driver) : tell({ message: 'Đối tác không có tài xế nào với mã này' }),
          });
        },
      }),
    );
  }

  return (
    <>
      <Button outlined materialIcon="qrcode-scan" text="Xác nhận" onPress={scan} />
      {confirmed ? (
        <View style={styles.confirmed}>
          <Text style={styles.name}>
            Tài xế xác nhận là <Text face="demiBold">{confirmed.staff_name}</Text>
          </Text>
          <Touchable
            style={styles.link}
            onPress={() =>
              dispatch(
                actions.navChangeScreen({
                  screenName: 'WEB_VIEW_SCREEN',
                  data: { uri: confirmed.url, title: 'thông tin tài xế' },
                }),
              )
            }
          >
            <Text face="demiBold" color={Colors.blue}>
              Thông tin
            </Text>
          </Touchable>
        </View>
      ) : null}
    </>
  );
}

/** Says who takes the money, and shows that they did. */
export function HandOverFields({ handOver, isForce = false, taken = [], trackingId }: Props) {
  const { partner, driver, storePartner, isFixed } = handOver;
  const partners = usePartners();
  // Here, for a closed section forgets what stands in it.
  const [confirmed, setConfirmed] = useState<ConfirmedDriver>(null);
  const dispatch = useAppDispatch();
  const { tell } = useOverlay();

  function findDriver() {
    if (!partner) return tell({ message: 'Vui lòng chọn đối tác !!', button: 'OK' });
    dispatch(
      actions.navChangeScreen({
        screenName: 'SEARCH_DRIVER_SCREEN',
        partner,
        onSelectDriver: handOver.chooseDriver,
      }),
    );
  }

  const takePhoto = () =>
    new Promise<UploadFile[]>((resolve) =>
      dispatch(actions.navCashCamera({ onSelectImage: (image) => resolve([uploadFileOf(image)]) })),
    );

  return (
    <CollapsibleSection title="Thông tin tài xế">
      {storePartner.isLoading ? (
        <Spinner style={styles.loading} />
      ) : isFixed ? (
        <InputDropDown disabled title="Đối tác :" placeholder="" value={partner?.name} />
      ) : (
        <ChoiceField
          isForce={isForce}
          title="Đối tác :"
          placeholder="Chọn đối tác"
          source={partners}
          labelOf={({ name }) => name}
          value={partner}
          onChange={handOver.choosePartner}
        />
      )}
      {storePartner.error && !isAlreadyShown(storePartner.error) ? (
        <LoadFailedRow onRetry={storePartner.reload} />
      ) : null}
      <InputDropDown
        isForce={isForce}
        title="Tài xế :"
        placeholder="Chọn tài xế"
        materialIcon="chevron-right"
        value={driver?.name}
        onPress={findDriver}
      />
      {driver ? <InputDropDown disabled title="Số điện thoại :" value={driver.phone} /> : null}
      {trackingId ? (
        <DriverCheck trackingId={trackingId} confirmed={confirmed} onConfirmed={setConfirmed} />
      ) : null}
      <FieldCard>
        <FieldTitle title="Biên bản" isForce={isForce} />
        <PhotoTiles isGrid images={taken} />
        <UploadedPhotoStrip
          isGrid
          limit={Infinity}
          photos={handOver.photos}
          onChange={handOver.changePhotos}
          upload={upload}
          add={takePhoto}
          emptyText="Chụp biên bản giao tiền"
        />
      </FieldCard>
    </CollapsibleSection>
  );
}

const styles = StyleSheet.create({
  loading: { minHeight: 76 },
  confirmed: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingBottom: 8 },
  name: { flex: 1 },
  link: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 8 },
});
