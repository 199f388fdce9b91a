import { cleanObject } from '@/data/cleanObject';
import { NoAnswerError } from '@/data/NoAnswerError';
import { orderClient } from '@/data/rest/clients';
import { restResult, saysSuccess } from '@/data/rest/restResult';
import { ServiceError } from '@/data/ServiceError';
import type { RestAnswer } from '@/store/RestAnswer';

/** A product as it is written on a prescription, and what became of it. */
export interface PrescribedProduct {
  sku: string;
  name: string;
  quantity: string;
  status: number;
  reason: string;
  image: string;
  unit: string;
  unit_smallest?: string;
}

export interface NewPrescription {
  store_code: string;
  store_address: string;
  customer: { name: string; phone: string; note: string };
  /** What the photo shows, by `TYPE_ORDER`. */
  prescription_type: number;
  order_number: string;
  /** What became of the prescription, by `STATUS_ORDER`. */
  type: number;
  prescription_date: string;
  doctor_id: string;
  doctor_status: number;
  products: PrescribedProduct[];
  /** The address of the uploaded photo. */
  image: string;
  is_supplement: boolean;
}

/** A prescription as the service keeps it; older ones may lack anything. */
export interface PrescriptionRecord extends Partial<Omit<NewPrescription, 'is_supplement' | 'customer'>> {
  uid: string;
  created_at?: string;
  employee_id?: string;
  employee_name?: string;
  customer?: Partial<NewPrescription['customer']> | null;
  is_supplement?: boolean | number;
}

export interface PrescriptionQuery {
  page: number;
  limit: number;
  store_code?: string | null;
  order_number?: string | null;
  from_created_at?: string | null;
  to_created_at?: string | null;
  from_prescription_date?: string | null;
  to_prescription_date?: string | null;
  sku?: string | null;
  employee_id?: string | null;
  search?: string;
}

export interface DoctorRecord {
  /** 2 is a valid doctor. */
  status: number;
  name?: string;
  doctor_id?: string;
}

export interface ReadPrescription {
  products: { name: string; quantity: string }[] | null;
}

async function recordOf<RecordType>(call: Promise<RestAnswer>): Promise<RecordType> {
  const { record } = await restResult<RecordType>(call);
  if (!record) throw new ServiceError();
  return record;
}

/** One page of the prescriptions that fit, the newest first. What the query leaves empty is not asked for. */
export async function GetOrdersApi(query: PrescriptionQuery) {
  const variables = cleanObject({ ...query, sort_by: 'created_at', sort_order: 'desc' });
  const answer = await restResult<PrescriptionRecord>(
    orderClient.get({ query: '/prescriptions', variables }),
  );
  return answer.records;
}

export const GetDetailOrderApi = ({ uid }: { uid: string }) =>
  recordOf<PrescriptionRecord>(orderClient.get({ query: `/prescriptions/${encodeURIComponent(uid)}` }));

/** Whose code, or phone number, this is. Rejects with the service's reason when it knows no such doctor. */
export async function CheckDoctorIdApi({ id }: { id: string }) {
  const { record } = await restResult<DoctorRecord>(
    orderClient.get({
      query: `/prescriptions/doctor/${encodeURIComponent(id)}`,
      loggedAs: '/prescriptions/doctor',
    }),
    (envelope, status) => {
      // A service that is out of order says nothing of the doctor.
      if (status >= 500) throw new NoAnswerError();
      return saysSuccess(envelope);
    },
    // Nobody asked for the check, so a missing permission must not take the form away.
    { unsaid: [403] },
  );
  if (!record) throw new NoAnswerError();
  return record;
}

/** The products that can be read off an uploaded photo. */
export const ReadPrescriptionApi = ({ url }: { url: string }) =>
  recordOf<ReadPrescription>(orderClient.get({ query: 'prescriptions/reader', variables: { url } }));

export const CreatePrescriptionApi = (prescription: NewPrescription) =>
  recordOf<PrescriptionRecord>(orderClient.post({ query: '/prescriptions', variables: prescription }));
