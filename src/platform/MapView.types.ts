import type { ReactNode, Ref } from 'react';

import type { UploadFile } from './UploadFile';

export interface MapPosition {
  latitude: number;
  longitude: number;
}

export interface MapHandle {
  /** Takes a second. */
  moveTo: (position: MapPosition) => void;
  /** What lies in the middle, also while the map still moves. */
  getCentre: () => Promise<MapPosition>;
  /** What the map shows now, as a file that can be sent. */
  takePicture: () => Promise<UploadFile>;
}

export interface MapViewProps {
  ref?: Ref<MapHandle>;
  /** The address of the map's style, which names all that is drawn on it. */
  styleUrl: string;
  start: MapPosition;
  /** The map came to rest, with this position in its middle. */
  onRest?: (centre: MapPosition) => void;
  onLoad?: () => void;
  onFail?: () => void;
  /** `MyMarker`s. */
  children?: ReactNode;
}

export interface MarkerProps {
  coordinate: MapPosition;
  /** What a screen reader calls it. */
  title?: string;
  draggable?: boolean;
  /** Where it was put down. */
  onDragEnd?: (position: MapPosition) => void;
  /** What is drawn, standing on the position. */
  children: ReactNode;
}
