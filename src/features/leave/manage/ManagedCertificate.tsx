import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { ColorCircleView } from '@/components/media/ColorCircleView';
import { ImageProgress } from '@/components/media/ImageProgress';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';
import { Corners } from '@/config/theme/Shapes';

import { useGuidedCertificate } from '../certificate/useGuidedCertificate';
import type { LeaveRequest } from '../leaveQueries';
import { CertificateViewer } from './CertificateViewer';

/** The certificate of somebody else's leave: to be added, to be judged, or accepted already. */
export function ManagedCertificate({ request }: { request: LeaveRequest }) {
  const [isOpen, setIsOpen] = useState(false);
  const { start, guide } = useGuidedCertificate('managed', request);
  const photo = request.images?.[0];

  const state = !photo
    ? ({ caption: 'Thêm ảnh', icon: 'camera', color: Colors.blue, onPress: start } as const)
    : request.verified_at
      ? ({ caption: 'Đã xác thực', icon: 'check-decagram', color: Colors.blue, onPress: undefined } as const)
      : ({
          caption: 'Chờ xác thực',
          icon: 'check-decagram',
          color: Colors.orange,
          onPress: () => setIsOpen(true),
        } as const);
  const Area = state.onPress ? Touchable : View;

  return (
    <View style={styles.block}>
      <Text role="heading" face="bold">
        Xác thực đơn nghỉ phép
      </Text>
      <Area onPress={state.onPress} style={styles.picture}>
        {photo ? <ImageProgress source={{ uri: photo }} style={StyleSheet.absoluteFill} /> : null}
        <View style={[styles.veil, photo ? styles.dark : styles.tint]}>
          <ColorCircleView size={50} color={state.color}>
            <Icon materialIcon={state.icon} size={26} color={Colors.white} />
          </ColorCircleView>
          <Text face="medium" color={photo ? Colors.white : Colors.blue}>
            {state.caption}
          </Text>
        </View>
      </Area>
      {guide}
      {isOpen ? <CertificateViewer request={request} onClose={() => setIsOpen(false)} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 10 },
  picture: {
    width: 230,
    height: 143,
    alignSelf: 'center',
    borderRadius: Corners.control,
    overflow: 'hidden',
  },
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 6 },
  // The caption has to be read on any photo.
  dark: { backgroundColor: Colors.black_0_0_0_045 },
  tint: { backgroundColor: Colors.iceBlue },
});
