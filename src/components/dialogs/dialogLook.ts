import { Corners } from '@/config/theme/Shapes';

/** The size and shape of all dialogs. */
export const dialogLook = {
  width: '92%',
  maxWidth: 480,
  maxHeight: '100%',
  overflow: 'hidden',
  borderRadius: Corners.card,
} as const;
