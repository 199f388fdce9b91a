/*
 * Lets an employee turn a photo into a prescription. The photo and the doctor are held by their
 * own hooks, and the rest of the input lives in one form object that the fields change piece by
 * piece. Sending runs through send, record and create in that order: the form is checked first,
 * then the photo's address is obtained, then the doctor is settled and the prescription created. A
 * failure at one step keeps the later ones from running. Reading the photo is a side path that
 * ends in the same form, as new product lines.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { CheckBox } from '@/components/inputs/CheckBox';
import { RadioField } from '@/components/inputs/RadioField';
import type { PickedImage } from '@/components/media/PickedImage';
import { ScannedCodeField } from '@/components/media/ScannedCodeField';
import { choicesOf, STATUS_ORDER, TYPE_ORDER } from '@/config/prescriptionCodes';
import { agrees } from '@/data/once/agrees';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useCreateOnce } from '@/navigation/useCreateOnce';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { useAppSelector } from '@/store/hooks';
import type { StoreRecord } from '@/store/user/Employee';

import { CreatePrescriptionApi, GetOrdersApi, type PrescriptionRecord } from '../../prescriptionApi';
import { CustomerFields } from '../../shared/CustomerFields';
import { DoctorField } from '../../shared/DoctorField';
import { PrescriptionDateField } from '../../shared/PrescriptionDateField';
import { PrescriptionPhoto } from '../../shared/PrescriptionPhoto';
import { useDoctorCheck } from '../../shared/useDoctorCheck';
import {
  faultOf,
  newForm,
  sentDoctor,
  writtenPrescription,
  type PrescriptionForm,
  type WrittenPrescription,
} from './PrescriptionForm';
import { ProductSection } from './ProductSection';
import { usePhotoReader } from './usePhotoReader';
import { useSentPhoto } from './useSentPhoto';

export interface OrderCreateNewParams {
  image: PickedImage;
  /** Called once a prescription has been recorded, or may have been. */
  onRefresh?: () => void;
}

/**
 * What one attempt to record is made of, fixed before create is called, so that later typing can't
 * alter it.
 */
interface Content {
  written: WrittenPrescription;
  /** Its address, once it was sent ahead. */
  photo: { uri: string };
  /**
   * The code as it stood when the user sent the form. The doctor's id and status are settled
   * later, inside `send`.
   */
  doctorCode: string;
}

/** Records a customer's prescription, beginning with its photo. */
export function OrderCreateNewScreen() {
  const { params, goBack } = useRoute<'ORDER_CREATE_NEW_SCREEN'>();
  const { store, employee_id } = useAppSelector((state) => state.user);
  // The picked image is only the starting value. After a replacement the hook's own photo counts,
  // so read the photo from here and not from the params.
  const photo = useSentPhoto(params.image);
  const doctor = useDoctorCheck();
  // Held in state so that it stays the moment of opening through all later renders. The search for
  // an already recorded prescription counts back from it.
  const [openedAt] = useState(() => dayjs());
  const [form, setForm] = useState(newForm);
  // Merges into the form as it is at that moment, not as it was when the callback was made. The
  // photo reader calls this after a long wait, and whatever was typed into other fields meanwhile
  // must survive.
  const change = (part: Partial<PrescriptionForm>) => setForm((held) => ({ ...held, ...part }));
  // The present lines are handed over because the reader asks before replacing them, and takes its
  // result straight away when there are none.
  const read = usePhotoReader(photo, form.lines, (lines) => change({ lines }));
  const { tell } = useOverlay();
  // Returns undefined rather than the dialog's result, so `send` can return it directly as
  // "nothing was started".
  const refuse = (message: string) => void tell({ message });
  const submit = useSubmit();
  // There is a photo from the beginning.
  useConfirmLeave(true);

  const create = useCreateOnce<Content, PrescriptionRecord>({
    name: 'prescription',
    what: 'đơn thuốc',
    // The time of creation in milliseconds stands for the record's id, so two records are told
    // apart by that time alone.
    idOf: ({ created_at }) => dayjs(created_at).valueOf(),
    // The phone's clock may be wrong, but hardly by a day.
    loadPage: async (place) => {
      // A screen opened on the 10th asks for orders from the 9th on. The format drops the time of
      // day, so the whole of that earlier day is included.
      const from_created_at = openedAt.subtract(1, 'day').format('YYYY-MM-DD');
      // An answer without a list counts as an empty page.
      return (await GetOrdersApi({ ...place, employee_id, from_created_at })) ?? [];
    },
    // Who writes it anew takes another photo.
    isOwn: (other, { written: { products, ...written } }) =>
      agrees(other, { ...written, products: products.map(({ sku, quantity }) => ({ sku, quantity })) }),
    // This `photo` is the one in the content, with its address already known, and not the hook's
    // photo outside. Settling the doctor is awaited here, so a failure in it prevents the request.
    send: async ({ written, photo }) =>
      CreatePrescriptionApi({ ...written, ...sentDoctor(await doctor.settle()), image: photo.uri }),
    news: { tell: () => params.onRefresh?.() },
  });

  // Waits for the address first: if the photo can't be uploaded, this throws and nothing is
  // created. `form` and `doctor.code` are those of the render in which the user pressed the
  // button, even when the upload takes long.
  async function record(place: StoreRecord) {
    const uri = await photo.addressToSend();
    await create({ written: writtenPrescription(form, place), photo: { uri }, doctorCode: doctor.code });
  }

  // Stops at the first obstacle, the missing store before any fault in the form. Otherwise it
  // returns record's promise, so that a failure there reaches whoever awaits `send`.
  function send() {
    Keyboard.dismiss();
    if (!store) return refuse('Không tìm thấy cửa hàng');
    const fault = faultOf(form);
    return fault ? refuse(fault) : record(store);
  }

  return (
    <BarFrame title="Tạo đơn thuốc">
      <ScrollBody>
        <PrescriptionPhoto uri={photo.uri} height={196} />
        <View style={styles.buttons}>
          <Button text="Tải dữ liệu" outlined style={styles.button} onPress={read} />
          <Button text="Tải lại ảnh" outlined style={styles.button} onPress={photo.replace} />
        </View>
        <ScannedCodeField
          title="Nhập mã đơn hàng"
          value={form.receipt_id}
          onChange={(receipt_id) => change({ receipt_id })}
        />
        <DoctorField doctor={doctor} showsName />
        <CheckBox
          showsLabel
          label="Đơn bổ sung"
          value={form.isSupplement}
          onValueChange={() => change({ isSupplement: !form.isSupplement })}
        />
        <RadioField
          title="Tình trạng"
          choices={choicesOf(STATUS_ORDER)}
          value={form.statusSelected}
          onChange={(statusSelected) => change({ statusSelected })}
        />
        <RadioField
          title="Loại hình ảnh"
          choices={choicesOf(TYPE_ORDER)}
          value={form.type_image}
          onChange={(type_image) => change({ type_image })}
        />
        <PrescriptionDateField value={form.date} onChange={(date) => change({ date })} />
        <CustomerFields
          value={form.customer}
          onChange={(customer) => change({ customer })}
          maxLength={50}
          phoneHint="Số điện thoại"
        />
        <ProductSection lines={form.lines} onChange={(lines) => change({ lines })} />
        <Button
          text="Gửi đơn thuốc"
          onPress={() =>
            void submit({
              send,
              onSent: () => tell({ message: 'Tạo đơn hàng thành công', onClose: goBack }),
            })
          }
        />
      </ScrollBody>
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 10, marginBottom: 5 },
  button: { flex: 1, paddingHorizontal: 8 },
});
