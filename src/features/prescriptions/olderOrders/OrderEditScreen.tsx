import dayjs from 'dayjs';
import { useState } from 'react';
import { Keyboard, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { RadioField } from '@/components/inputs/RadioField';
import { uploadFileOf } from '@/components/media/PickedImage';
import { ScannedCodeField } from '@/components/media/ScannedCodeField';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useCreateOnce } from '@/navigation/useCreateOnce';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { os } from '@/platform/os';
import type { UploadFile } from '@/platform/UploadFile';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { CustomerFields, noCustomer, sentCustomer } from '../shared/CustomerFields';
import { DoctorField } from '../shared/DoctorField';
import { PrescriptionDateField } from '../shared/PrescriptionDateField';
import { PrescriptionPhoto } from '../shared/PrescriptionPhoto';
import { useDoctorCheck } from '../shared/useDoctorCheck';
import { FailReasonSection } from './marks/FailReasonSection';
import { failReasonsOf, itemsOf, noMarks, SOLD } from './marks/productMarks';
import { SoldProductSection } from './marks/SoldProductSection';
import { OrderTypeGroupSection } from './OrderTypeGroupSection';
import { findOwnOrders, isOrderOf, placeOrder, type NewOrder, type PlacedOrder } from './placeOrder';
import { useOrderChoices } from './useOrderChoices';

const photoKinds = [
  { value: 0, label: 'Ảnh đơn thuốc' },
  { value: 1, label: 'Ảnh sản phẩm' },
];
const USUAL_TYPE = 1;

interface Content {
  order: NewOrder;
  doctorCode: string;
  /** Without a receipt, its address is often all that tells two prescriptions apart. */
  photo: UploadFile | string;
}

/** Records a prescription with the older service, which knows its products by their numbers only. */
export function OrderEditScreen() {
  const { params, goBack } = useRoute<'OrderEditScreen'>();
  const { store, db_id: employeeId } = useAppSelector((state) => state.user);
  const photo = uploadFileOf(params.image);
  const { types, reasons, query } = useOrderChoices();
  const [chosenType, setChosenType] = useState(USUAL_TYPE);
  const [photoKind, setPhotoKind] = useState(0);
  const [receiptId, setReceiptId] = useState('');
  const [date, setDate] = useState(() => dayjs());
  const [marks, setMarks] = useState(noMarks);
  const [customer, setCustomer] = useState(noCustomer);
  const doctor = useDoctorCheck();
  const dispatch = useAppDispatch();
  const submit = useSubmit();
  const { tell } = useOverlay();
  // There is a photo from the beginning.
  useConfirmLeave(true);
  const refuse = (message: string) => void tell({ message });
  const type = types.find(({ value }) => value === chosenType);

  function chooseType(value: number) {
    setChosenType(value);
    setMarks(noMarks);
  }

  const place = useCreateOnce<Content, PlacedOrder>({
    name: 'prescription order',
    what: 'đơn thuốc',
    idOf: ({ db_id = 0 }) => db_id,
    loadPage: (place) => findOwnOrders({ ...place, employee_id: employeeId }),
    isOwn: (placed, { order }) => isOrderOf(placed, order),
    send: async ({ order }) => {
      const { doctor_id, isValid } = await doctor.settle();
      const doctor_status = isValid === null ? null : Number(isValid);
      return placeOrder({ ...order, doctor_id, doctor_status }, photo);
    },
    news: { tell: () => dispatch(actions.orderReset({ key: 'errorCreate', value: { hasError: false } })) },
  });

  function send() {
    Keyboard.dismiss();
    if (!store) return refuse('Không tìm thấy cửa hàng');
    if (!type) return refuse('Vui lòng chọn tình trạng');
    if (type.with_receipt_id && !receiptId) return refuse('Vui lòng nhập mã đơn hàng');
    const { name, phone, note } = sentCustomer(customer);
    const order: NewOrder = {
      first_name: name,
      phone,
      note,
      employee_store_id: store.db_id,
      source: os === 'ios' ? 'IOS' : 'Android',
      not_prescription: photoKind === 1,
      receipt_id: receiptId,
      type: type.value,
      prescription_date: date.format('YYYY-MM-DD'),
      sold_items: itemsOf(marks, SOLD),
      fail_reasons: failReasonsOf(marks),
      store: 1,
      fulfillment_type: 1,
    };
    return place({ order, doctorCode: doctor.code, photo: receiptId ? photo : photo.uri });
  }

  return (
    <BarFrame title="Tạo đơn thuốc">
      <ScrollBody>
        <View style={{ marginBottom: 10 }}>
          <PrescriptionPhoto uri={photo.uri} height={196} />
        </View>
        {type?.with_receipt_id ? (
          <>
            <ScannedCodeField title="Quét mã đơn hàng" value={receiptId} onChange={setReceiptId} />
            <DoctorField doctor={doctor} />
          </>
        ) : null}
        <OrderTypeGroupSection types={types} value={type?.value} onChange={chooseType} query={query} />
        <RadioField title="Loại hình ảnh" choices={photoKinds} value={photoKind} onChange={setPhotoKind} />
        <PrescriptionDateField value={date} onChange={setDate} />
        <SoldProductSection marks={marks} onChange={setMarks} />
        <FailReasonSection reasons={reasons} marks={marks} onChange={setMarks} />
        <CustomerFields value={customer} onChange={setCustomer} />
        <Button
          text="Gửi đơn thuốc"
          onPress={() => void submit({ send, notice: 'Tạo đơn thuốc thành công', onSent: goBack })}
        />
      </ScrollBody>
    </BarFrame>
  );
}
