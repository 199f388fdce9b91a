import { sendOnce } from '@/data/sendOnce';

import { AddNewVacxin, GetRegisterVacxin, type VaccinationRegistration } from '../vaccinationService';

/** Registers an employee for a vaccination phase, once. */
export const registerForPhase = (registration: VaccinationRegistration) =>
  sendOnce<unknown>({
    name: `vaccination ${registration.idPhaseInjection}`,
    send: () => AddNewVacxin(registration),
    findDone: async () =>
      (await GetRegisterVacxin(registration)).find(
        ({ idPhaseInjection }) => idPhaseInjection === registration.idPhaseInjection,
      ),
  });
