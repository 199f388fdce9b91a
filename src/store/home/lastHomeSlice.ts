import { createActionGroup, payload } from '../kit/createActionGroup';

/** What decided how home looked for this employee, so that it looks the same from its first moment next time. */
export interface LastHomeState {
  /** By name, what the employee was allowed; null before the first answer. */
  granted: readonly string[] | null;
  /** The employee earns commissions, which stand above the features. */
  shouldShowCommission: boolean;
}

export const lastHomeGroup = createActionGroup('LastHome', {
  saveLastHome: ['SAVE_LAST_HOME', payload<Partial<LastHomeState>>],
});

const isSame = (one: readonly string[] | null, other: readonly string[] | null) =>
  one?.length === other?.length && other?.every((name) => one?.includes(name));

export const lastHomeReducer = lastHomeGroup.createSlice<LastHomeState>(
  { granted: null, shouldShowCommission: false },
  {
    SAVE_LAST_HOME: (
      state,
      { granted = state.granted, shouldShowCommission = state.shouldShowCommission },
    ) => ({
      granted: isSame(state.granted, granted) ? state.granted : granted,
      shouldShowCommission,
    }),
  },
);
