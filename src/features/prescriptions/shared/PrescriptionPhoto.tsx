import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ImageProgress } from '@/components/media/ImageProgress';
import { PhotoViewer } from '@/components/media/PhotoViewer';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';
import { Corners } from '@/config/theme/Shapes';

interface Props {
  uri: string | null | undefined;
  height: number;
}

/** The photo of a prescription, whole. A tap shows it large. */
export function PrescriptionPhoto({ uri, height }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const picture = (
    <ImageProgress source={{ uri }} type="order" resizeMode="contain" style={[styles.picture, { height }]} />
  );
  if (!uri) return picture;
  return (
    <>
      <Touchable label="Xem ảnh đơn thuốc" onPress={() => setIsOpen(true)}>
        {picture}
      </Touchable>
      <PhotoViewer images={[uri]} page={isOpen ? 0 : null} onClose={() => setIsOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  picture: { borderRadius: Corners.control, backgroundColor: Colors.gray_240_240_240 },
});
