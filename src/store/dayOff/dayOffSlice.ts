import { createActionGroup, payload } from '../kit/createActionGroup';
import type { ActionRecord } from '../kit/createSliceKit';
import { mergeFields, type Changes } from '../kit/resetByKey';
import type { OutcomeRecord } from '../OutcomeRecord';
import { userGroup } from '../user/userSlice';

export interface DayOffState {
  createStoreDateOffRequest: object | null;
  /** How the last leave request was created; null while one is being sent. */
  errorCancel: OutcomeRecord | null;
  /** The leave request that an action changed last; the lists replace their row by it. */
  itemResponse: { db_id: number } | null;
}

export const dayOffGroup = createActionGroup('DayOff', {
  dayOffSetProps: ['DAYOFF_SET_PROPS', payload<Changes<DayOffState>>],
});

const initialState: DayOffState = {
  createStoreDateOffRequest: null,
  errorCancel: null,
  itemResponse: null,
};

const reduce = dayOffGroup.createSlice<DayOffState>(initialState, {
  DAYOFF_SET_PROPS: mergeFields(initialState),
});

/** Why somebody stays at home, and the papers that prove it, leave the phone with them. */
export const dayOffReducer = (state?: DayOffState, action?: ActionRecord) =>
  reduce(action?.type === userGroup.actionTypes.REMOVE_USER ? undefined : state, action);
