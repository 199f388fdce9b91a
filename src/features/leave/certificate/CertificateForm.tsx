import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ElevatedButton } from '@/components/buttons/ElevatedButton';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { PhotoStrip } from '@/components/media/PhotoStrip';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import type { UploadFile } from '@/platform/UploadFile';

import { mayDo, type SeenRequest } from '../actions/leaveActions';
import { useChangeLeave } from '../actions/useChangeLeave';
import { useLeaveNews } from '../useLeaveNews';
import { CertificateSent } from './CertificateSent';
import { ClosedCertificate } from './ClosedCertificate';
import { pickCertificate } from './useCertificatePhotos';

export interface CertificateParams {
  /** "manage" when a manager verifies; else the employee hands the certificate in. */
  type: 'manage' | 'user' | 'history';
  item: SeenRequest;
}

interface Props {
  /** Those that were taken already. */
  first: readonly UploadFile[];
  limit?: number;
}

/** Sends the photos of a leave's certificate. */
export function CertificateForm({ first, limit = Infinity }: Props) {
  const { params, goBack } = useRoute<'DayOffVerfyMultiplePhotosScreen'>();
  const isManager = params.type === 'manage';
  const action = isManager ? 'verifyStoreDateOffRequest' : 'uploadAttachmentStoreDateOffRequest';
  const [request, setRequest] = useState(params.item);
  const [photos, setPhotos] = useState(first);
  const [isSent, setIsSent] = useState(false);
  const isOpen = mayDo(request, action);
  const change = useChangeLeave();
  const submit = useSubmit();
  useConfirmLeave(isOpen && !isSent && photos.length > 0);
  useLeaveNews(
    (news) => news.db_id === request.db_id && setRequest({ ...request, ...news }),
    () => {},
  );

  if (isSent) return <CertificateSent onClose={goBack} />;

  const send = () =>
    submit({
      send: () => change(action, request, photos),
      notice: isManager ? 'Thao tác thành công' : undefined,
      onSent: isManager ? goBack : () => setIsSent(true),
    });

  return (
    <BarFrame title="Xác thực đơn nghỉ phép">
      <ScrollBody contentContainerStyle={styles.page}>
        {isOpen ? (
          <>
            <Text size={FontSizes.h18} color={Colors.charcoal_grey} style={styles.caption}>
              CHỤP ẢNH GIẤY CHỨNG NHẬN CỦA BẠN.
            </Text>
            <PhotoStrip
              isGrid
              photos={photos}
              onChange={(changed) => setPhotos((held) => changed(held).slice(0, limit))}
              add={pickCertificate}
              limit={limit}
              emptyText="Thêm ảnh"
            />
            <View style={styles.button}>
              <ElevatedButton text="Gửi xác thực" visable={photos.length > 0} onPress={() => void send()} />
            </View>
          </>
        ) : (
          <ClosedCertificate {...request} />
        )}
      </ScrollBody>
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16 },
  caption: { textAlign: 'center', lineHeight: FontSizes.h18 * 1.6 },
  button: { paddingTop: 8 },
});
