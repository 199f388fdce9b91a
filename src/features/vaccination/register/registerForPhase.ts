import { agrees } from '@/data/once/agrees';
import { changeOnce } from '@/data/once/changeOnce';
import { saysDone } from '@/data/once/saysDone';

import { AddNewVacxin, GetRegisterVacxin, type VaccinationRegistration } from '../vaccinationService';

interface Place {
  registration?: VaccinationRegistration;
}

/** Registers an employee for a vaccination phase, who has no place in it yet. */
export const registerForPhase = (wanted: VaccinationRegistration) =>
  changeOnce<Place, Place>({
    name: `registration for vaccination ${wanted.idPhaseInjection}`,
    content: wanted,
    look: async () => ({
      registration: (await GetRegisterVacxin(wanted)).find(
        ({ idPhaseInjection }) => idPhaseInjection === wanted.idPhaseInjection,
      ),
    }),
    seen: {},
    watch: ({ registration }) => registration?.idPhaseInjection,
    isDone: ({ registration }) =>
      registration !== undefined && agrees(registration.noseInjection, wanted.noseInjection),
    send: async () => saysDone(await AddNewVacxin(wanted)) && { registration: wanted },
    movedOn: ({ registration }) => {
      const dose = registration?.noseInjection?.toLocaleLowerCase('vi');
      return `Bạn đã đăng ký đợt tiêm này${dose ? ` cho ${dose}` : ''}.`;
    },
  });
