import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { DateField } from '@/components/dates/DateField';
import { IconText } from '@/components/details/IconText';
import { CheckBox } from '@/components/inputs/CheckBox';
import { FormHeading } from '@/components/inputs/FormHeading';
import { NoteField } from '@/components/inputs/NoteField';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { PhotoTiles } from '@/components/media/PhotoTiles';
import { UploadedPhotoStrip } from '@/components/media/UploadedPhotoStrip';
import { useOnChange } from '@/components/utils/useOnChange';
import { Colors } from '@/config/theme/Colors';
import { useCallQuery } from '@/data/useCallQuery';
import { useConfirmLeave, useLeave } from '@/navigation/useConfirmLeave';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { useToday } from '@/platform/useToday';
import { useAppSelector } from '@/store/hooks';

import { GetSupport, type VaccinationChoice, type VaccinationRecord } from '../vaccinationService';
import { InjectionInfoBlock } from './InjectionInfoBlock';
import { isComplete, isOnRecord, type NewDose } from './NewDose';
import { saveVaccination, type Stored } from './saveVaccination';
import { StoredDose } from './StoredDose';
import { useProofPhotos } from './useProofPhotos';

interface Props {
  /** What the service holds. It stays as it is; only the reason can be written anew. */
  stored: VaccinationRecord | undefined;
  /** Shows what it holds now, or reads that again. */
  show: (now?: Stored) => void;
}

const isoOf = (day: string) => dayjs(day).toISOString();

/** Adds to the employee's vaccination record. */
export function VaccinationForm({ stored, show }: Props) {
  const { params, goBack } = useRoute<'UPDATE_VACXIN_SCREEN'>();
  const { employee_id: staffId = '', name: staffName = '', phone } = useAppSelector((state) => state.user);
  const support = useCallQuery(GetSupport, {});
  const [added, setAdded] = useState<readonly NewDose[]>([]);
  const [lastVaccine, setLastVaccine] = useState<VaccinationChoice | null>(null);
  const [isTicked, setIsTicked] = useState(false);
  const [chosenDay, setChosenDay] = useState<string | null>(null);
  const [newReason, setNewReason] = useState<string | null>(null);
  const today = useToday();
  const { tell } = useOverlay();
  const submit = useSubmit();

  const doses = stored?.injectionVaccineInfo ?? [];
  const images = stored?.images ?? [];
  const wasSick = Boolean(stored?.isSickCovid);
  const isSick = wasSick || isTicked;
  const healingDay = chosenDay ? isoOf(chosenDay) : (stored?.healingDay ?? null);
  const reason = newReason ?? stored?.reason;
  const vaccines = listOfQuery(support, support.data?.typeVaccine, ({ key }) => key);

  function checkDoses() {
    const isFilledIn = added.every(isComplete);
    if (!isFilledIn) tell({ message: 'Bạn chưa điền đầy đủ thông tin các mũi', button: 'Đồng ý' });
    return isFilledIn;
  }
  const proofs = useProofPhotos(checkDoses);

  const isReasonNew = newReason !== null && newReason !== (stored?.reason ?? '');
  useConfirmLeave(
    [added.length, isTicked, chosenDay, isReasonNew, proofs.strip.photos.length].some(Boolean),
    'Chưa xác nhận hoàn tất, bạn có muốn thoát không?',
    { yes: 'Thoát', no: 'Ở lại' },
  );
  const leave = useLeave();

  // What has reached the record all the same is not added to it a second time.
  useOnChange(stored, () => {
    setAdded((held) => held.filter((dose) => !isOnRecord(dose, doses)));
    proofs.leaveOut(images);
  });

  function changeDose(id: number, changes: Partial<NewDose>) {
    if (changes.vaccine) setLastVaccine(changes.vaccine);
    setAdded((held) => held.map((dose) => (dose.id === id ? { ...dose, ...changes } : dose)));
  }

  function send() {
    if (!checkDoses()) return;
    const newImages = proofs.uploaded();
    if (!newImages) return;
    const record: VaccinationRecord = {
      staffId,
      staffName,
      phone,
      isSickCovid: isSick,
      healingDay,
      injectionVaccineInfo: [
        ...doses,
        ...added.filter(isComplete).map(({ address, vaccine, day }) => ({
          address,
          type: vaccine.value,
          idType: vaccine.key,
          date: isoOf(day),
        })),
      ],
      ...(reason == null ? null : { reason }),
      images: [
        ...images.map((image) => ({ ...image, readOnly: true })),
        ...newImages.map((image) => ({ ...image, readOnly: false })),
      ],
    };
    return saveVaccination(record, stored, {
      tell(now) {
        show(now);
        params.onRefresh?.();
      },
    });
  }

  return (
    <>
      {doses.map((dose, index) => (
        <StoredDose key={index} number={index + 1} dose={dose} />
      ))}
      {added.map((dose, index) => (
        <InjectionInfoBlock
          key={dose.id}
          number={doses.length + index + 1}
          dose={dose}
          vaccines={vaccines}
          lastVaccine={lastVaccine}
          onChange={(changes) => changeDose(dose.id, changes)}
          onRemove={() => setAdded((held) => held.filter(({ id }) => id !== dose.id))}
        />
      ))}
      <Button
        text="Thêm mũi tiêm"
        materialIcon="plus"
        outlined
        onPress={() =>
          setAdded((held) => [
            ...held,
            { id: (held.at(-1)?.id ?? 0) + 1, address: '', vaccine: null, day: null },
          ])
        }
      />

      <FormHeading text="Thông tin F0" />
      <CheckBox
        showsLabel
        label="Tôi là F0 đã khỏi bệnh"
        value={isSick}
        visible={!wasSick}
        onValueChange={() => setIsTicked(!isTicked)}
      />
      <DateField
        title="Ngày khỏi bệnh"
        placeholder="Chọn ngày khỏi bệnh"
        value={healingDay ? dayjs(healingDay) : null}
        maxDate={dayjs(today)}
        // A tick that was saved without its day still waits for it.
        disabled={!isSick || (wasSick && Boolean(stored?.healingDay))}
        onChange={(day) => setChosenDay(day.format('YYYY-MM-DD'))}
      />

      <FormHeading text="Lý do chưa tiêm vaccine" />
      <NoteField
        title="Nếu chưa tiêm vui lòng ghi lý do"
        placeholder="Lý do chưa tiêm"
        lines={3}
        value={reason ?? ''}
        onChangeText={setNewReason}
        inputProps={{ autoCorrect: false }}
      />

      <FormHeading text="Hình ảnh xác thực" />
      <View style={styles.photos}>
        {images.length > 0 ? (
          <>
            <PhotoTiles isGrid images={images.map(({ url }) => url)} />
            <IconText materialIcon="check-circle" color={Colors.green_25_172_0} text="Đã xác thực" />
          </>
        ) : null}
        <UploadedPhotoStrip {...proofs.strip} isGrid limit={Infinity} emptyText="Chọn ảnh" />
      </View>

      <View style={styles.buttons}>
        <Button text="Hủy" outlined color={Colors.warm_grey} style={styles.button} onPress={leave} />
        <Button
          text="Xác nhận"
          style={styles.button}
          onPress={() => void submit({ send, notice: 'Bạn đã cập nhật thành công', onSent: goBack })}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  photos: { gap: 10 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 18 },
  button: { flex: 1 },
});
