import dayjs from 'dayjs';

import { defineFeature, type Call } from '../../defineFeature';
import { Refusal } from '../../replies';
import {
  doseNumbers,
  vaccinationsOf,
  vaccines,
  type Picture,
  type Registration,
  type VaccinationRecord,
} from './vaccinationsOf';

interface Person {
  staffId: string;
}

const done = (data: unknown) => ({ success: 1, data });
const refused = (errMessage: string) => ({ success: 0, errMessage });

/** Nobody reads or writes what others have handed in. */
function checkPerson({ staffId }: Person, { employee }: Call) {
  if (staffId !== employee.employee_id) throw new Refusal('Bạn không có quyền xem thông tin này', 403);
}

export default defineFeature((world) => {
  const { records, registrations, phases } = vaccinationsOf(world);
  const pictures = new Map<string, Picture>();
  let uploads = 0;

  function mistakeIn({ staffId, injectionVaccineInfo: doses, images }: VaccinationRecord) {
    const stored = records.get(staffId);
    const keys = images.map(({ key }) => key);
    if (doses.some(({ address, type, date }) => !address || !type || !date)) {
      return 'Thông tin các mũi tiêm chưa đầy đủ';
    }
    if (doses.some(({ date }) => dayjs(date).isAfter(world.now()))) return 'Ngày tiêm không thể ở tương lai';
    if (doses.length < (stored?.injectionVaccineInfo.length ?? 0)) return 'Không xoá được mũi đã xác nhận';
    if (stored?.images.some(({ key }) => !keys.includes(key))) return 'Không xoá được ảnh đã xác thực';
    return undefined;
  }

  return {
    rest: {
      'GET /vacxin/api/v1/vaccines': (person: Person, call) => {
        checkPerson(person, call);
        return done([records.get(person.staffId) ?? []].flat());
      },
      'GET /vacxin/api/v1/register-vaccines': (person: Person, call) => {
        checkPerson(person, call);
        return done(registrations.filter(({ staffId }) => staffId === person.staffId));
      },
      'GET /vacxin/api/v1/supports': () => done([{ noseVaccine: doseNumbers, typeVaccine: vaccines }]),
      'GET /vacxin/api/v1/phase-vaccines': () => done(phases),

      'POST /vacxin/api/v1/register-vaccine/new': (wanted: Registration, call) => {
        checkPerson(wanted, call);
        const own = registrations.filter(({ staffId }) => staffId === wanted.staffId);
        if (!phases.some(({ _id }) => _id === wanted.idPhaseInjection))
          return refused('Đợt tiêm này đã đóng');
        if (own.some(({ idPhaseInjection }) => idPhaseInjection === wanted.idPhaseInjection)) {
          return refused('Bạn đã đăng ký đợt tiêm này');
        }
        const received = records.get(wanted.staffId)?.injectionVaccineInfo.length ?? 0;
        if (doseNumbers.findIndex(({ value }) => value === wanted.noseInjection) < received) {
          return refused(`Bạn đã tiêm ${wanted.noseInjection.toLowerCase()}`);
        }
        registrations.push(wanted);
        return done(wanted);
      },

      'POST /vacxin/api/v1/vaccine/new': (record: VaccinationRecord, call) => {
        checkPerson(record, call);
        const mistake = mistakeIn(record);
        if (mistake) throw new Refusal(mistake);
        const images = record.images.map((picture) => ({ ...picture, readOnly: true }));
        records.set(record.staffId, { ...record, images });
        return done(record);
      },

      'POST /vacxin/api/v1/multiple-file-upload': (_, { files }) => ({
        images: files.map(({ name, url }) => {
          const picture = { key: `proofs/${++uploads}-${name}`, originalName: name, url };
          pictures.set(picture.key, picture);
          return picture;
        }),
      }),

      'POST /vacxin/api/v1/delete-image-to-s3': ({ key }: { key: string }) => {
        if (!pictures.delete(key)) throw new Refusal('Không tìm thấy ảnh');
        return { images: [] };
      },
    },
  };
});
