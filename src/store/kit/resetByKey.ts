/** One field and its new value, or the key "state" for the slice as it was at first. */
export type FieldChange<State extends object> =
  { key: 'state' } | { [Field in keyof State]-?: { key: Field; value: State[Field] } }[keyof State];

export const setField =
  <State extends object>(initialState: State) =>
  (state: State, change: FieldChange<State>): State =>
    'value' in change ? { ...state, [change.key]: change.value } : initialState;

/** Any fields with their new values, or the key "state" for the slice as it was at first. */
export type Changes<State extends object> = Partial<State> & { key?: 'state' };

export const mergeFields =
  <State extends object>(initialState: State) =>
  (state: State, changes: Changes<State>): State =>
    changes.key === 'state' ? initialState : { ...state, ...changes };
