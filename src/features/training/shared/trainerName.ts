interface Trainer {
  readonly name?: string | null;
  readonly user?: { readonly name?: string | null } | null;
}

export interface TaughtCourse {
  readonly storeCourseTrainers?: readonly Trainer[] | null;
}

/** Who teaches a class: the first trainer, by the name that the class has for them or else by their own. */
export function trainerName(course: TaughtCourse | null | undefined) {
  const trainer = course?.storeCourseTrainers?.[0];
  return trainer?.name || trainer?.user?.name;
}
