import { StyleSheet, View } from 'react-native';

import { ElevatedButton } from '@/components/buttons/ElevatedButton';
import { PhotoTiles } from '@/components/media/PhotoTiles';
import { Text } from '@/components/Text';
import { lookOfCertificate } from '@/config/leaveStatus';
import { Colors } from '@/config/theme/Colors';

import { leaveActions, mayDo } from '../actions/leaveActions';
import { useLeaveActions } from '../actions/useLeaveActions';
import { useGuidedCertificate } from '../certificate/useGuidedCertificate';
import { LeaveDetail } from '../detail/LeaveDetail';
import type { LeaveRequest } from '../leaveQueries';

const CANCEL = 'cancelStoreDateOffRequest';

/** One of the employee's own leave requests. */
export const DayOffDetailScreen = () => (
  <LeaveDetail
    side="own"
    renderCertificate={(request) => <OwnCertificate request={request} />}
    renderActions={(request) => <CancelButton request={request} />}
  />
);

function OwnCertificate({ request }: { request: LeaveRequest }) {
  const { start, guide } = useGuidedCertificate('own', request);
  const images = request.images ?? [];
  const mayAdd = mayDo(request, 'uploadAttachmentStoreDateOffRequest');
  if (images.length === 0 && !mayAdd) return null;
  return (
    <View style={styles.certificate}>
      <Text role="heading" face="bold">
        Xác thực đơn nghỉ phép
      </Text>
      <Text color={Colors.warm_grey}>{lookOfCertificate(request.db_verify_status)?.label}</Text>
      <PhotoTiles images={images} limit={Infinity} emptyText="Thêm ảnh" onAdd={mayAdd ? start : undefined} />
      {guide}
    </View>
  );
}

function CancelButton({ request }: { request: LeaveRequest }) {
  const act = useLeaveActions();
  const { buttonName, buttonColor } = leaveActions[CANCEL];
  return mayDo(request, CANCEL) ? (
    <ElevatedButton
      text={buttonName}
      color={buttonColor}
      onPress={() => act(CANCEL, request, { about: 'đơn nghỉ phép của bạn' })}
    />
  ) : null;
}

const styles = StyleSheet.create({ certificate: { gap: 8 } });
