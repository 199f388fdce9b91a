/** What the lists of registrations are narrowed by: the ids of what was chosen, and a trainer's name or code. */
export interface RegistrationFilter {
  course: readonly number[];
  attendee: readonly number[];
  subject: readonly number[];
  subject_level: readonly number[];
  trainer_like: string;
}

export const noFilter: RegistrationFilter = {
  course: [],
  attendee: [],
  subject: [],
  subject_level: [],
  trainer_like: '',
};
