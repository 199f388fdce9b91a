import { useState } from 'react';

import { BarFrame } from '@/components/frame/BarFrame';
import { MAP_CENTRE } from '@/config/settings';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import type { MapPosition } from '@/platform/MapView.types';

import type { PlaceOnMap } from '../shared/SitePlace';
import { addressOf, soon } from './addressOf';
import { NearbySites } from './NearbySites';
import { PositionPicker } from './PositionPicker';

export interface FindLocationParams {
  /** The position that is known already. */
  location?: { lat?: number | string | null; lng?: number | string | null } | null;
  /** Gets the chosen place with a picture of the map, once the screen has gone back. Without it the map only shows. */
  changeLocation?: (place: PlaceOnMap) => void;
}

/** Chooses a place on a map, or shows one. */
export function FindLocationMapScreen() {
  const { params, goBack } = useRoute<'FIND_LOCATION_MAP_SCREEN'>();
  const { location, changeLocation } = params;
  const submit = useSubmit();
  const [latitude, longitude] = [Number(location?.lat), Number(location?.lng)];
  const start = latitude && longitude ? { latitude, longitude } : null;
  const [centre, setCentre] = useState<MapPosition>(start ?? MAP_CENTRE);

  return (
    <BarFrame title="Chọn địa điểm">
      <PositionPicker
        start={start}
        button="Lưu"
        onPick={
          changeLocation &&
          ((userPosition, map) =>
            void submit({
              send: () => Promise.all([addressOf(userPosition, start), soon(map.takePicture())]),
              onSent: ([address, locationImage]) => {
                goBack();
                changeLocation({ userPosition, ...address, locationImage });
              },
            }))
        }
        onRest={setCentre}
      >
        <NearbySites around={centre} pinned={start} />
      </PositionPicker>
    </BarFrame>
  );
}
