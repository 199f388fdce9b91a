import { useState } from 'react';

import { useCameraAccess } from '@/platform/useCameraAccess';

import type { BarcodeRead } from './BarcodeRead';
import { CameraRefused } from './CameraRefused';
import { CodeReader, type CodeReaderProps } from './CodeReader';
import { createTakenCodes } from './takenCodes';

interface Props extends CodeReaderProps {
  onRead: (read: BarcodeRead) => Promise<void>;
  /** The screen is on top and the app in the foreground: only then the camera runs. */
  isSeen: boolean;
  isCovered: boolean;
}

/** The camera of a scanner screen. It outlives the system's question for the permission, which covers the app. */
export function ScannerCamera({ isSeen, ...reader }: Props) {
  const access = useCameraAccess();
  const [taken] = useState(createTakenCodes);
  if (access === 'refused') return <CameraRefused />;
  return isSeen ? <CodeReader {...reader} hasCamera={access === 'granted'} taken={taken} /> : null;
}
