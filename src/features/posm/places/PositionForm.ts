import type { SentFile } from '@/data/multipart';

import { photoOf } from '../shared/photoOf';
import type { PosmPosition } from './PosmScanRecord';

/** What can be changed of a place. */
export interface PositionForm {
  width: string;
  height: string;
  /** The address of the one that the service has, or a new one. */
  photo: SentFile | null;
}

export const sides = ['width', 'height'] as const;

export const formOf = (position: PosmPosition): PositionForm => ({
  width: String(position.width || ''),
  height: String(position.height || ''),
  photo: photoOf(position),
});
