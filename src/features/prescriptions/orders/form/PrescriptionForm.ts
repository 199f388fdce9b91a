/*
 * Holds the form's starting values, the checks made before sending and the translation into what
 * the service takes. The screen keeps a PrescriptionForm in state, passes it to faultOf and, if no
 * message comes back, to writtenPrescription. The doctor is translated separately by sentDoctor,
 * since the answer about him may come later than the rest.
 */
import dayjs, { type Dayjs } from 'dayjs';

import { NOTHING_SOLD } from '@/config/prescriptionCodes';
import type { StoreRecord } from '@/store/user/Employee';

import type { NewPrescription } from '../../prescriptionApi';
import { noCustomer, sentCustomer, type Customer } from '../../shared/CustomerFields';
import type { CheckedDoctor } from '../../shared/useDoctorCheck';
import { checkValidateStatusAndP, sentProduct, type PrescriptionLine } from '../products/PrescriptionLine';

/** What is typed and chosen, besides the photo and the doctor. */
export interface PrescriptionForm {
  receipt_id: string;
  isSupplement: boolean;
  /** What became of the prescription, by `STATUS_ORDER`. */
  statusSelected: number;
  /** What the photo shows, by `TYPE_ORDER`. */
  type_image: number;
  date: Dayjs;
  customer: Customer;
  lines: readonly PrescriptionLine[];
}

/**
 * A function and not a constant, so that a form opened later starts with the date of that moment.
 */
export const newForm = (): PrescriptionForm => ({
  receipt_id: '',
  isSupplement: false,
  statusSelected: 1,
  type_image: 1,
  date: dayjs(),
  customer: noCustomer,
  lines: [],
});

/**
 * The phone number is optional, so an empty text passes. Otherwise it must begin with 0 and have
 * at most 11 characters: one that begins with +84 is refused.
 */
const isPhone = (text: string) => text === '' || (text.startsWith('0') && text.length <= 11);

function faultOfLine(line: PrescriptionLine) {
  // Written as "not greater than 0" so that text which is no number is refused too: it becomes
  // NaN, for which `<= 0` would be false. An empty quantity becomes 0 and is refused as well.
  if (!(Number(line.quantity) > 0)) return 'Số lượng sản phẩm phải lớn hơn 0';
  if (!line.productVariantSelect) return 'Bắt buộc phải chọn đơn vị';
  return checkValidateStatusAndP(line) ? undefined : 'Bắt buộc phải chọn mã P, vui lòng kiểm tra lại!';
}

/** The first thing that keeps the form from being sent. */
export function faultOf({ customer, lines, statusSelected, receipt_id }: PrescriptionForm) {
  if (!isPhone(customer.phone)) return 'Số điện thoại không hợp lệ';
  // The first faulty line decides the message. An empty list gives undefined here and is caught at
  // the end, after the order number.
  const wrongLine = lines.map(faultOfLine).find(Boolean);
  if (wrongLine) return wrongLine;
  if (statusSelected !== NOTHING_SOLD && !receipt_id.trim()) return 'Vui lòng nhập mã đơn hàng';
  return lines.length === 0 ? 'Vui lòng nhập sản phẩm' : undefined;
}

/** A prescription without its photo and its doctor, who are asked for on the way. */
export type WrittenPrescription = Omit<NewPrescription, 'image' | 'doctor_id' | 'doctor_status'>;

/**
 * The form's names and the service's don't run parallel: `type_image` becomes `prescription_type`,
 * while `statusSelected` becomes `type`. Both are numbers, so the compiler would not notice if
 * they were exchanged.
 */
export const writtenPrescription = (
  form: PrescriptionForm,
  store: Pick<StoreRecord, 'code' | 'address'>,
): WrittenPrescription => ({
  store_code: store.code ?? '',
  store_address: store.address ?? '',
  customer: sentCustomer(form.customer),
  prescription_type: form.type_image,
  order_number: form.receipt_id,
  type: form.statusSelected,
  prescription_date: form.date.format('YYYY-MM-DD'),
  products: form.lines.map(sentProduct),
  is_supplement: form.isSupplement,
});

const [NOT_KNOWN_AS_VALID, VALID] = [1, 2];

/**
 * A doctor who isn't confirmed doesn't stop the prescription: the id goes along either way, with
 * status 1 instead of 2.
 */
export const sentDoctor = ({ doctor_id, isValid }: CheckedDoctor) => ({
  doctor_id,
  doctor_status: isValid ? VALID : NOT_KNOWN_AS_VALID,
});
