import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { RecordView } from '@/components/details/RecordView';
import { BarFrame } from '@/components/frame/BarFrame';
import { ChoiceField } from '@/components/inputs/ChoiceField';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { GetMeApi } from '@/data/calls/GetMeApi';
import { useCallQuery } from '@/data/useCallQuery';
import { useConfirmLeave, useLeave } from '@/navigation/useConfirmLeave';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';

import { FactsCard } from '../FactsCard';
import { phaseTime } from '../phaseTime';
import {
  GetPhaseVacxin,
  GetSupport,
  type VaccinationChoice,
  type VaccinationPhase,
} from '../vaccinationService';
import { registerForPhase } from './registerForPhase';

export interface VaccinationFormParams {
  /** Shows the status behind as it is now. */
  onRefresh?: () => void;
}

type Me = NonNullable<Awaited<ReturnType<typeof GetMeApi>>>;

/** Registers the employee for one of the company's vaccination phases. */
export function RegisterVacxinScreen() {
  const me = useCallQuery(() => GetMeApi(), {});
  return (
    <BarFrame title="Đăng kí tiêm Vaccine">
      <RecordView query={me} record={me.data}>
        {(user) => <RegistrationForm user={user} />}
      </RecordView>
    </BarFrame>
  );
}

function RegistrationForm({ user }: { user: Me }) {
  const { params, goBack } = useRoute<'REGISTER_VACXIN_SCREEN'>();
  const support = useCallQuery(GetSupport, {});
  const phases = useCallQuery(GetPhaseVacxin, {});
  const [dose, setDose] = useState<VaccinationChoice | null>(null);
  const [phase, setPhase] = useState<VaccinationPhase | null>(null);
  const [isChecked, setIsChecked] = useState(false);
  const submit = useSubmit();
  useConfirmLeave(Boolean(dose ?? phase));
  const leave = useLeave();

  function send() {
    setIsChecked(true);
    if (!dose || !phase) return;
    const { _id, phaseInjection, addressInjection, typeVaccine, idTypeVaccine, timeInjection } = phase;
    return registerForPhase({
      staffId: user.employee_id ?? '',
      staffName: user.name ?? '',
      phone: user.phone,
      identityCard: user.identity_card,
      address: user.address,
      idNoseInjection: dose.key,
      noseInjection: dose.value,
      idPhaseInjection: _id,
      phaseInjection,
      addressInjection,
      typeVaccine,
      idTypeVaccine,
      timeInjection,
    });
  }
  function finish() {
    goBack();
    params.onRefresh?.();
  }

  const person = {
    'Mã nhân viên': user.employee_id,
    'Họ tên nhân viên': user.name,
    'Số điện thoại': user.phone,
    CMND: user.identity_card,
    'Địa chỉ cư trú': user.address,
  };
  const place = {
    'Địa điểm': phase?.addressInjection,
    'Loại Vaccine': phase?.typeVaccine,
    'Thời gian tiêm': phaseTime(phase?.timeInjection),
  };
  return (
    <>
      <FactsCard title="Thông tin người đăng kí" facts={person} />
      <Text role="heading" face="demiBold" size={FontSizes.h18} style={styles.heading}>
        Đăng kí
      </Text>
      <ChoiceField
        title="Mũi tiêm thứ"
        question="Chọn mũi tiêm"
        placeholder="Chọn mũi tiêm"
        confirmText="Cập nhật"
        source={listOfQuery(support, support.data?.noseVaccine, ({ key }) => key)}
        labelOf={({ value }) => value}
        value={dose}
        onChange={setDose}
        error={isChecked && !dose ? 'Bạn phải chọn mũi tiêm' : undefined}
      />
      <ChoiceField
        title="Đợt tiêm tập trung"
        question="Chọn đợt tiêm tập trung"
        placeholder="Chọn đợt tiêm"
        confirmText="Cập nhật"
        source={listOfQuery(phases, phases.data, ({ _id }) => _id)}
        labelOf={({ phaseInjection }) => phaseInjection}
        value={phase}
        onChange={setPhase}
        error={isChecked && !phase ? 'Bạn phải chọn đợt tiêm tập trung' : undefined}
      />
      <FactsCard facts={place} />
      <View style={styles.buttons}>
        <Button text="Hủy" outlined color={Colors.warm_grey} style={styles.button} onPress={leave} />
        <Button
          text="Lưu"
          style={styles.button}
          onPress={() =>
            void submit({
              send,
              notice: 'Bạn đã đăng ký thành công',
              onSent: finish,
              onFailed: params.onRefresh,
            })
          }
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: 14, marginBottom: 8 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 8 },
  button: { flex: 1 },
});
