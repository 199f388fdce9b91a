import { createActionGroup, payload } from '../kit/createActionGroup';

export interface PermissionOverlayState {
  /** The answer to the permission to draw over other apps; null when it was never asked. */
  isEnableOverlay: boolean | null;
}

export const permissionOverlayGroup = createActionGroup('PermissionOverlay', {
  saveEnableOverlay: ['SAVE_ENABLE_OVERLAY', payload<{ isEnabled: boolean }>],
});

export const permissionOverlayReducer = permissionOverlayGroup.createSlice<PermissionOverlayState>(
  { isEnableOverlay: null },
  { SAVE_ENABLE_OVERLAY: (state, { isEnabled }) => ({ ...state, isEnableOverlay: isEnabled }) },
);
