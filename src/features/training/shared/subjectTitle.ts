/** A subject's name, which says so where the subject is mandatory. */
export const subjectTitle = (name: string | null | undefined, mandatory: number | null | undefined) =>
  mandatory === 1 ? `Môn bắt buộc - ${name ?? ''}` : (name ?? '');
