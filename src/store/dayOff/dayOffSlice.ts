import { createActionGroup, payload } from '../kit/createActionGroup';
import { mergeFields, type Changes } from '../kit/resetByKey';
import type { OutcomeRecord } from '../OutcomeRecord';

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

export const dayOffReducer = dayOffGroup.createSlice<DayOffState>(initialState, {
  DAYOFF_SET_PROPS: mergeFields(initialState),
});
