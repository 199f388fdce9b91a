import { appendFiles } from '@/data/multipart';
import { vacxinClient } from '@/data/rest/clients';
import { recordsOf } from '@/data/rest/recordsOf';
import { ServiceError } from '@/data/ServiceError';
import type { UploadFile } from '@/platform/UploadFile';
import type { RestAnswer } from '@/store/RestAnswer';

export interface VaccinationChoice {
  key: string | number;
  value: string;
}

export interface VaccinationDose {
  address: string;
  type: string;
  idType?: VaccinationChoice['key'];
  /** The moment at which the day began on the phone. */
  date: string;
}

export interface VaccinationImage {
  key: string;
  originalName: string;
  url: string;
  /** It belongs to the stored record. */
  readOnly?: boolean;
}

export interface VaccinationRecord {
  staffId: string;
  staffName: string;
  phone?: string | null;
  /** Has had the disease and recovered. */
  isSickCovid?: boolean | number | null;
  healingDay?: string | null;
  injectionVaccineInfo?: readonly VaccinationDose[] | null;
  /** Why the employee has not been vaccinated. */
  reason?: string | null;
  images?: readonly VaccinationImage[] | null;
}

/** A day on which the company has its people vaccinated. */
export interface VaccinationPhase {
  _id: string;
  phaseInjection: string;
  addressInjection: string;
  typeVaccine: string;
  idTypeVaccine: VaccinationChoice['key'];
  /** To be read as it is written, in whichever time zone the phone is. */
  timeInjection: string;
}

export interface VaccinationRegistration extends Omit<VaccinationPhase, '_id'> {
  staffId: string;
  staffName: string;
  phone?: string | null;
  identityCard?: string | null;
  address?: string | null;
  idNoseInjection: VaccinationChoice['key'];
  noseInjection: string;
  idPhaseInjection: string;
}

interface VaccinationSupport {
  noseVaccine?: VaccinationChoice[];
  typeVaccine?: VaccinationChoice[];
}

interface Body {
  success?: number | boolean;
  data?: unknown;
  images?: unknown;
  message?: string;
  errMessage?: string;
  errorCode?: unknown;
  error?: string | { message?: string } | null;
}

interface Person {
  staffId: string;
}

/**
 * This service has a form of its own. Here its answers take on that of the others, so that they end like any other.
 * Some operations say nothing when they have worked: then silence on `success` is enough.
 */
async function inUsualForm(call: Promise<RestAnswer>, { saysSuccess = true } = {}): Promise<RestAnswer> {
  const answer = await call;
  const { status = 0, data } = answer;
  const body: Body = typeof data === 'object' && data ? data : { success: 0 };
  const { success = saysSuccess ? 0 : 1, error, errorCode, message, errMessage } = body;
  const isDone = status >= 200 && status < 300 && !error && !errorCode && Number(success) === 1;
  const reason = message ?? errMessage ?? (typeof error === 'string' ? error : error?.message);
  return {
    ...answer,
    data: {
      meta: { code: isDone ? 200 : 400, message: reason },
      data: { records: body.images ?? body.data },
    },
  };
}

const read = <Row>(query: string) => recordsOf<Row>(inUsualForm(vacxinClient.get({ query })));

/** One record, or none. */
export const GetInfoVacxin = ({ staffId }: Person) =>
  read<VaccinationRecord>(`/api/v1/vaccines?staffId=${staffId}`);

export const GetRegisterVacxin = ({ staffId }: Person) =>
  read<VaccinationRegistration>(`/api/v1/register-vaccines?staffId=${staffId}`);

/** What can be chosen: the doses to register for, and the vaccines. */
export async function GetSupport(): Promise<Required<VaccinationSupport>> {
  const [support] = await read<VaccinationSupport>('/api/v1/supports');
  return { noseVaccine: [], typeVaccine: [], ...support };
}

export const GetPhaseVacxin = () =>
  read<VaccinationPhase>('/api/v1/phase-vaccines?phaseStatus=true&flag=app');

export const AddNewVacxin = (variables: VaccinationRegistration) =>
  recordsOf(inUsualForm(vacxinClient.post({ query: '/api/v1/register-vaccine/new', variables })));

export const UpdateInfoVacxin = (variables: VaccinationRecord) =>
  recordsOf(
    inUsualForm(vacxinClient.post({ query: '/api/v1/vaccine/new', variables }), { saysSuccess: false }),
  );

export async function UploadImageVacxin(photo: UploadFile): Promise<VaccinationImage> {
  const variables = await appendFiles(new FormData(), { galleryImage: photo });
  const answer = vacxinClient.postFormData({ query: '/api/v1/multiple-file-upload', variables });
  const images = await recordsOf<VaccinationImage>(inUsualForm(answer, { saysSuccess: false }));
  // Where no picture was taken over, the service may answer with no list.
  const [image] = [images].flat();
  if (!image?.url) throw new ServiceError('Tải ảnh lên không thành công, vui lòng thử lại');
  return image;
}

export const DeleteImageVacxin = (key: string) =>
  recordsOf(
    inUsualForm(vacxinClient.post({ query: '/api/v1/delete-image-to-s3', variables: { key } }), {
      saysSuccess: false,
    }),
  );
