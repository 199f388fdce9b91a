import { useState } from 'react';

/**
 * The fields of a form over a record that others may change meanwhile: what was typed stays, and what was never
 * touched follows the record.
 */
export function useEdits<Form extends object>(record: Form) {
  const [typed, setTyped] = useState<Partial<Form>>({});
  const isEdited = Object.entries(typed).some(([field, value]) => value !== record[field as keyof Form]);
  // Once that was saved, or typed back, it follows the record again.
  if (!isEdited && Object.keys(typed).length > 0) setTyped({});
  return {
    form: { ...record, ...typed },
    /** Whether leaving the form would lose something. */
    isEdited,
    edit: (changes: Partial<Form> | ((held: Form) => Partial<Form>)) =>
      setTyped((last) => ({
        ...last,
        ...(typeof changes === 'function' ? changes({ ...record, ...last }) : changes),
      })),
  };
}
