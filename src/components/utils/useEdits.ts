import { useState } from 'react';

import { isSame } from '@/data/once/isSame';

/** What somebody else has made of a field since it was typed in: it stands below the field, as its `error`. */
export type MovedOn<Form> = <Field extends keyof Form>(
  field: Field,
  textOf?: (value: NonNullable<Form[Field]>) => string,
) => string | undefined;

interface Typing<Form> {
  typed: Partial<Form>;
  /** What the record held when the first letter was typed. */
  over: Partial<Form>;
}

const none = { typed: {}, over: {} };

/**
 * The fields of a form over a record that others may change meanwhile: what was typed stays, and what was never
 * touched follows the record.
 */
export function useEdits<Form extends object>(record: Form) {
  const [{ typed, over }, setEdits] = useState<Typing<Form>>(none);
  const isEdited = Object.entries(typed).some(([field, value]) => value !== record[field as keyof Form]);
  // Once that was saved, or typed back, it follows the record again.
  if (!isEdited && Object.keys(typed).length > 0) setEdits(none);

  const movedOn: MovedOn<Form> = (field, textOf = String) => {
    const now = record[field];
    if (!(field in typed) || isSame(now, over[field]) || isSame(now, typed[field])) return undefined;
    return now == null || now === '' ? 'Vừa được xoá' : `Vừa được cập nhật thành: ${textOf(now)}`;
  };

  return {
    form: { ...record, ...typed },
    /** Whether leaving the form would lose something. */
    isEdited,
    edit: (changes: Partial<Form> | ((held: Form) => Partial<Form>)) =>
      setEdits((last) => {
        const next = typeof changes === 'function' ? changes({ ...record, ...last.typed }) : changes;
        const before = Object.keys(next).map((field) => [field, record[field as keyof Form]]);
        return {
          typed: { ...last.typed, ...next },
          over: { ...(Object.fromEntries(before) as Partial<Form>), ...last.over },
        };
      }),
    /** To be said with each field, so that whoever saves again knows what they replace. */
    movedOn,
    /** Gives up what was typed. */
    reset: () => setEdits(none),
  };
}

export type Edits<Form extends object> = ReturnType<typeof useEdits<Form>>;
