import type { MapPosition } from '@/platform/MapView.types';

/** Less than a step on the ground, and more than a map's arithmetic loses. */
const SAME = 1e-6;

export const isSamePosition = (one: MapPosition, other: MapPosition) =>
  Math.abs(one.latitude - other.latitude) < SAME && Math.abs(one.longitude - other.longitude) < SAME;
