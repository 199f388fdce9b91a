import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Icon } from '@/components/icons/Icon';
import { WithFault } from '@/components/inputs/WithFault';
import { ImageProgress } from '@/components/media/ImageProgress';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';
import { Corners } from '@/config/theme/Shapes';
import type { UploadFile } from '@/platform/UploadFile';

import { OnePhotoSheet } from '../shared/OnePhotoSheet';
import { PICTURE_HEIGHT, PictureBox } from '../shared/PictureBox';

interface Props {
  /** The address of the photo that the service has. */
  saved: string | null;
  /** A new one, which is still to be sent. */
  picked: UploadFile | undefined;
  onPick: (photo: UploadFile) => void;
  /** Says that somebody has saved another one since: then both are shown. */
  movedOn?: string;
}

/** The photo of a place, and the way to a new one. */
export function PositionPhoto({ saved, picked, onPick, movedOn }: Props) {
  const [isChoosing, setIsChoosing] = useState(false);
  const choose = () => setIsChoosing(true);
  return (
    <View style={styles.area}>
      {saved && !picked ? (
        <>
          <PictureBox images={[saved]} emptyText="" />
          <Button
            look="compact"
            materialIcon="camera"
            text="Thay ảnh"
            onPress={choose}
            style={styles.change}
          />
        </>
      ) : (
        <WithFault error={movedOn}>
          <Touchable label={picked ? 'Chọn ảnh khác' : 'Thêm ảnh vị trí'} onPress={choose} style={styles.box}>
            {picked ? (
              <ImageProgress source={{ uri: picked.uri }} resizeMode="cover" style={styles.picked} />
            ) : null}
            <View style={[styles.layer, picked && styles.dark]}>
              <Icon materialIcon="file-upload" size={40} color={Colors.white} />
              <Text face="medium" color={Colors.white}>
                {picked ? 'Ảnh mới, chưa gửi' : 'Chưa có hình ảnh'}
              </Text>
            </View>
          </Touchable>
        </WithFault>
      )}
      {saved && movedOn ? <PictureBox images={[saved]} emptyText="" /> : null}
      <OnePhotoSheet
        visible={isChoosing}
        within={400}
        quality={1}
        onPick={onPick}
        onClose={() => setIsChoosing(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { marginBottom: 6 },
  change: { alignSelf: 'center' },
  box: {
    height: PICTURE_HEIGHT,
    overflow: 'hidden',
    borderRadius: Corners.card,
    backgroundColor: Colors.primaryKeyColor,
  },
  picked: { ...StyleSheet.absoluteFill },
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
  dark: { backgroundColor: Colors.black_0_0_0_045 },
});
