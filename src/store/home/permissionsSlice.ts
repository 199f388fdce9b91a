import { createActionGroup, payload } from '../kit/createActionGroup';

export interface PermissionsState {
  /** By name, what the employee was allowed when home last asked; null before the first answer. */
  granted: readonly string[] | null;
}

export const permissionsGroup = createActionGroup('Permissions', {
  savePermissions: ['SAVE_PERMISSIONS', payload<{ granted: readonly string[] }>],
});

const isSame = (one: readonly string[] | null, other: readonly string[]) =>
  one?.length === other.length && one.every((name) => other.includes(name));

export const permissionsReducer = permissionsGroup.createSlice<PermissionsState>(
  { granted: null },
  { SAVE_PERMISSIONS: (state, { granted }) => (isSame(state.granted, granted) ? state : { granted }) },
);
