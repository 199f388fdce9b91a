/*
 * Gives react-redux's hooks the app's types. The casts change nothing at run time: useAppDispatch
 * is still useDispatch, but accepts only an AppAction and promises no result.
 */
import { useDispatch, useSelector, type TypedUseSelectorHook } from 'react-redux';

import type { ActionRecord } from './kit/createSliceKit';
import type { BackAction, NavigateAction } from './nav/navSlice';
import type { RootState } from './rootReducer';

export type AppAction = ActionRecord | NavigateAction | BackAction;
export type AppDispatch = (action: AppAction) => void;

export const useAppDispatch = useDispatch as unknown as () => AppDispatch;
export const useAppSelector: TypedUseSelectorHook<RootState> = useSelector;
