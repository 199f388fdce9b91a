import type { ReactNode } from 'react';

import type { GuideData, GuideParams } from './GuideData';

export interface FrameProps {
  title: string;
  /** The feature's guide, behind a button in the bar. */
  guide?: GuideData;
  showCamera?: GuideParams['showCamera'];
  /** Leaves the screen; goes back unless told otherwise. */
  onPress?: () => void;
  children?: ReactNode;
}
