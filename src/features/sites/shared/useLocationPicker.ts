import { useEffect, useEffectEvent } from 'react';

import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { withPlaceOnMap, type SitePlace } from './SitePlace';

/**
 * Opens the map for a form, at the position that it holds. The change takes what the form holds by then, as a state's
 * setter does.
 *
 *     const openMap = useLocationPicker(place, (change) => setPlace((held) => ({ ...held, ...change(held) })));
 */
export function useLocationPicker(
  { position }: Pick<SitePlace, 'position'>,
  onChange: (change: (held: SitePlace) => Partial<SitePlace>) => void,
  /** The form begins with the map. */
  { opensAtOnce = false } = {},
) {
  const dispatch = useAppDispatch();
  const openMap = () =>
    void dispatch(
      actions.navChangeScreen({
        screenName: 'FIND_LOCATION_MAP_SCREEN',
        location: position && { lat: position.latitude, lng: position.longitude },
        changeLocation: (found) => onChange((held) => withPlaceOnMap(held, found)),
      }),
    );

  const begin = useEffectEvent(() => opensAtOnce && openMap());
  useEffect(() => void begin(), []);
  return openMap;
}
