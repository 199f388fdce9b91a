import type { VaccinationChoice } from '../vaccinationService';

/** A dose that the employee adds to the record. */
export interface NewDose {
  /** Tells it from the others, whose numbers change when one is taken out. */
  id: number;
  address: string;
  vaccine: VaccinationChoice | null;
  /** "YYYY-MM-DD" */
  day: string | null;
}

export const isComplete = (dose: NewDose): dose is NewDose & { vaccine: VaccinationChoice; day: string } =>
  Boolean(dose.address.trim() && dose.vaccine && dose.day);
