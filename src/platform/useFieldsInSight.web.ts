/** A browser scrolls to the field by itself, which must not count as the drag that takes the focus away. */
export const useFieldsInSight = () => ({});
export const growsInSight = {};
