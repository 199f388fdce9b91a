import { ScannedCodeField } from '@/components/media/ScannedCodeField';
import { SpokenText } from '@/components/SpokenText';
import { Colors } from '@/config/theme/Colors';

import type { CheckedDoctor, DoctorCheck } from './useDoctorCheck';

interface Props {
  doctor: DoctorCheck;
  /** Says whose code it is, not only that it is valid. */
  showsName?: boolean;
}

function messageOf(checked: CheckedDoctor | null, showsName: boolean) {
  if (!checked) return 'Đang kiểm tra mã...';
  const { isValid, name } = checked;
  if (isValid === null) return 'Chưa kiểm tra được mã. Mã sẽ được kiểm tra lại khi gửi';
  if (!isValid) return 'Mã không hợp lệ';
  return showsName && name ? `Mã hợp lệ - ${name}` : 'Mã hợp lệ';
}

function colorOf(checked: CheckedDoctor | null) {
  if (!checked) return Colors.warm_grey;
  return checked.isValid ? Colors.primaryKeyColor : Colors.red2;
}

/** Who wrote the prescription, and whether the service knows them. */
export const DoctorField = ({ doctor, showsName = false }: Props) => (
  <ScannedCodeField
    title="Nhập mã hoặc số điện thoại Bác sĩ"
    value={doctor.code}
    onChange={doctor.type}
    onScan={doctor.scan}
    scans="doctor"
    onSubmit={doctor.finishTyping}
    inputProps={{ returnKeyType: 'done' }}
  >
    {doctor.code.trim() ? (
      <SpokenText face="medium" role="status" color={colorOf(doctor.checked)} style={{ paddingLeft: 5 }}>
        {messageOf(doctor.checked, showsName)}
      </SpokenText>
    ) : null}
  </ScannedCodeField>
);
