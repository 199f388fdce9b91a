import type { UploadFile } from '@/platform/UploadFile';

import type { PosmPosition } from './PosmScanRecord';

export const sides = ['width', 'height'] as const;

type Side = (typeof sides)[number];

/** What was changed of a place and is still to be sent. It stays when the place is looked up anew. */
export type PositionDraft = Partial<Record<Side, string>> & { photo?: UploadFile };

const savedText = (position: PosmPosition, side: Side) => String(position[side] || '');

export const textOf = (draft: PositionDraft, position: PosmPosition, side: Side) =>
  draft[side] ?? savedText(position, side);

export const isChanged = (draft: PositionDraft, position: PosmPosition) =>
  Boolean(draft.photo) || sides.some((side) => textOf(draft, position, side) !== savedText(position, side));
