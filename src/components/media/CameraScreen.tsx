import type { CameraView } from 'expo-camera';
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { useRoute } from '@/navigation/useRoute';
import { IconButton } from '@/components/buttons/IconButton';
import { Layer } from '@/components/layers/Layer';
import { Colors } from '@/config/theme/Colors';
import { useInsets } from '@/platform/useInsets';
import { Touchable } from '@/components/Touchable';
import { Camera } from '@/platform/Camera';
import { shrinkPhoto } from '@/platform/shrinkPhoto';
import { systemAlert } from '@/platform/systemAlert';
import { useCameraAccess } from '@/platform/useCameraAccess';
import { useIsForeground } from '@/platform/useIsForeground';

import { Spinner } from '../states/Spinner';
import { CameraRefused } from './CameraRefused';
import type { PickedImage } from './PickedImage';

type Shot = Required<Omit<PickedImage, 'filename'>>;

interface Props {
  /** Gets the picture when the screen that asked for it is on top again. */
  onSelectImage: (image: PickedImage) => void;
  /** The picture is scaled down to fit into a square of so many pixels. */
  within?: number;
  /** Stands at the left of the shutter. */
  leftButton?: ReactNode;
}

async function smallEnough(shot: Shot, side: number): Promise<PickedImage> {
  if (Math.max(shot.width, shot.height) < side) return shot;
  try {
    const size = { width: side, height: side };
    const { uri, name } = await shrinkPhoto(shot.uri, size, { format: 'png', quality: 1 });
    return { uri, filename: name };
  } catch {
    return shot;
  }
}

/** Takes one photo, shows it, and hands it over once the user has agreed to it. */
export function CameraScreen({ onSelectImage, within = 500, leftButton }: Props) {
  const { goBack, isOnTop } = useRoute();
  const { bottom } = useInsets();
  const isForeground = useIsForeground();
  const access = useCameraAccess();
  const camera = useRef<CameraView>(null);
  const [isReady, setIsReady] = useState(false);
  const [isShooting, setIsShooting] = useState(false);
  const [isBusy, setIsBusy] = useState(false);
  const [shot, setShot] = useState<Shot | null>(null);
  const isLive = access === 'granted' && isForeground && isOnTop;
  const canShoot = isLive && isReady && !isShooting;

  // A camera that was away, behind another app or screen, has to get ready anew. What it was taking may never come.
  useEffect(
    () => () => {
      setIsReady(false);
      setIsShooting(false);
    },
    [isLive],
  );

  async function takePicture() {
    setIsShooting(true);
    const picture = await camera.current
      // An Android that is short of memory makes do with a smaller picture.
      ?.takePictureAsync({ quality: 0.5, base64: true, maxDownsampling: 4 })
      .catch(() => void systemAlert('Thông báo', 'Không chụp được ảnh. Vui lòng thử lại'));
    if (picture) setShot({ base64: '', ...picture });
    setIsShooting(false);
  }

  async function select(chosen: Shot) {
    setIsBusy(true);
    const image = await smallEnough(chosen, within);
    goBack();
    onSelectImage(image);
  }

  return (
    <View style={styles.screen}>
      <View style={styles.picture}>
        {isLive && (
          <Camera ref={camera} mute style={StyleSheet.absoluteFill} onCameraReady={() => setIsReady(true)} />
        )}
        {access === 'refused' && <CameraRefused />}
      </View>
      <View style={[styles.controls, { marginBottom: bottom }]}>
        <View style={styles.side}>{leftButton}</View>
        <Touchable
          label="Chụp ảnh"
          disabled={!canShoot}
          onPress={takePicture}
          style={[styles.ring, isShooting && styles.dimRing]}
        >
          <View style={[styles.disc, !canShoot && styles.dimDisc]} />
        </Touchable>
        <View style={styles.side}>
          <IconButton materialIcon="close" size={40} color={Colors.white} onPress={goBack} />
        </View>
      </View>

      <Layer
        visible={shot !== null}
        onClose={() => {
          if (!isBusy) setShot(null);
        }}
      >
        {shot && (
          <View style={styles.screen}>
            <Image
              // On a phone, a size that stands here becomes the picture's.
              source={{ uri: shot.uri }}
              resizeMode="contain"
              style={styles.picture}
              accessibilityLabel="Ảnh vừa chụp"
            />
            <View style={[styles.controls, styles.choice, { marginBottom: bottom }]}>
              <IconButton
                materialIcon="close"
                label="Chụp lại"
                size={50}
                color={Colors.white}
                disabled={isBusy}
                onPress={() => setShot(null)}
              />
              {isBusy ? (
                <Spinner size={50} color={Colors.white} style={styles.waiting} />
              ) : (
                <IconButton
                  materialIcon="check"
                  label="Dùng ảnh này"
                  size={50}
                  color={Colors.white}
                  onPress={() => select(shot)}
                />
              )}
            </View>
          </View>
        )}
      </Layer>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.black },
  picture: { flex: 1 },
  controls: {
    height: 80,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
  },
  side: { width: 70, alignItems: 'center' },
  ring: {
    width: 60,
    height: 60,
    borderRadius: 30,
    borderWidth: 4,
    borderColor: Colors.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dimRing: { borderColor: 'rgba(255,255,255,0.3)' },
  disc: { width: 48, height: 48, borderRadius: 24, backgroundColor: Colors.white },
  dimDisc: { backgroundColor: 'rgba(255,255,255,0.3)' },
  choice: { justifyContent: 'center', gap: 60 },
  waiting: { width: 70 },
});
