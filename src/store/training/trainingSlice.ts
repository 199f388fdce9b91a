import { createActionGroup, payload } from '../kit/createActionGroup';

export interface TrainingState {
  progress: boolean;
  /** What the last check-in, check-out or review has made of its class. */
  itemResponse: object | null;
}

export const trainingGroup = createActionGroup('Training', {
  trainingSetProps: ['TRAINING_SET_PROPS', payload<Partial<TrainingState>>],
});

export const trainingReducer = trainingGroup.createSlice<TrainingState>(
  { progress: false, itemResponse: null },
  { TRAINING_SET_PROPS: (state, changes) => ({ ...state, ...changes }) },
);
