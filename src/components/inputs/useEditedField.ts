import { createContext, use, useEffect, useId, useState } from 'react';

/** The fields of one dialog that no longer hold what they opened with. */
export const EditedFields = createContext<Set<string> | null>(null);

/** Lets the dialog around a field know that its value would be lost by closing. */
export function useEditedField(value: string | number | boolean | null | undefined) {
  const fields = use(EditedFields);
  const id = useId();
  const text = String(value ?? '');
  const [opened] = useState(text);
  const isEdited = text !== opened;
  useEffect(() => {
    if (!fields || !isEdited) return;
    fields.add(id);
    return () => void fields.delete(id);
  }, [fields, id, isEdited]);
}
