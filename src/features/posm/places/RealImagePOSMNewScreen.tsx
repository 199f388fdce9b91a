import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { Icon, type MaterialIconName } from '@/components/icons/Icon';
import { addFromCamera, addFromLibrary } from '@/components/media/addPhotos';
import { PhotoTiles } from '@/components/media/PhotoTiles';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';
import { useOverlay } from '@/navigation/useOverlay';
import { useSubmit } from '@/navigation/useSubmit';
import type { UploadFile } from '@/platform/UploadFile';

import { PictureBox } from '../shared/PictureBox';
import type { ScannedPlace } from '../scan/useScannedPlace';
import { addressesOf, type PosmScanRecord } from './PosmScanRecord';
import { sendRealPhotos } from './sendRealPhotos';

interface Props extends ScannedPlace<PosmScanRecord> {
  code: string;
  /** Photos that did not get through. */
  unsent: readonly UploadFile[];
  setUnsent: (photos: readonly UploadFile[]) => void;
}

/** The tab "Ảnh thực tế": the material as it hangs there. New photos are sent as soon as they are taken. */
export function RealImagePOSMNewScreen({
  code,
  place,
  storeId,
  change,
  showSaved,
  unsent,
  setUnsent,
}: Props) {
  const { busy } = useOverlay();
  const submit = useSubmit();

  function start(photos: readonly UploadFile[]) {
    if (photos.length === 0) return;
    setUnsent(photos);
    void submit({
      send: () => change(sendRealPhotos({ store_id: storeId!, qrcode: code }, photos)),
      notice: 'Bạn đã cập nhật ảnh thực tế thành công',
      onSent: (now) => {
        setUnsent([]);
        void showSaved(now);
      },
    });
  }

  async function addFrom(take: typeof addFromCamera) {
    start(await take({ within: 400, quality: 1, busy }));
  }

  const uris = unsent.map(({ uri }) => uri);
  return (
    <ScrollBody>
      <PictureBox images={addressesOf(place.Position.images_actual)} emptyText="Chưa có hình" />
      <Card style={styles.card}>
        <Title role="heading">Cập nhật hình ảnh POSM</Title>
        {unsent.length > 0 ? (
          <>
            <Text color={Colors.red2}>{`${unsent.length} ảnh chưa được xác nhận là đã gửi`}</Text>
            <PhotoTiles images={uris} />
            <View style={styles.row}>
              <Button text="Bỏ ảnh" outlined style={styles.half} onPress={() => setUnsent([])} />
              <Button text="Gửi lại" style={styles.half} onPress={() => start(unsent)} />
            </View>
          </>
        ) : (
          <View style={styles.row}>
            <Source icon="camera" text="Chụp ảnh" onPress={() => void addFrom(addFromCamera)} />
            <Text color={Colors.warm_grey}>Hoặc</Text>
            <Source icon="image" text="Chọn từ thư viện ảnh" onPress={() => void addFrom(addFromLibrary)} />
          </View>
        )}
      </Card>
    </ScrollBody>
  );
}

const Source = ({ icon, text, onPress }: { icon: MaterialIconName; text: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.source}>
    <View style={styles.circle}>
      <Icon materialIcon={icon} size={28} color={Colors.white} />
    </View>
    <Text style={styles.label}>{text}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  card: { marginTop: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  half: { flex: 1 },
  source: { flex: 1, alignItems: 'center', gap: 6, paddingVertical: 8 },
  circle: {
    width: 60,
    height: 60,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.primaryKeyColor,
  },
  label: { textAlign: 'center' },
});
