import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { graphql } from 'relay-runtime';

import type { NearbySitesQuery } from '@/__generated__/NearbySitesQuery.graphql';
import { Icon } from '@/components/icons/Icon';
import { MyMarker } from '@/components/map/MyMarker';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { useAskAgain } from '@/data/calls/useAskAgain';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import type { MapPosition } from '@/platform/MapView.types';
import type { RowOf } from '@/store/kit/RowOf';

const query = graphql`
  query NearbySitesQuery($lat: Float, $lng: Float) {
    siteSelection(page: 1, lat: $lat, lng: $lng) {
      id
      db_id
      street_no
      street_name
      lat
      lng
    }
  }
`;

interface Props {
  around: MapPosition;
  /** Where a pin stands already. */
  pinned: MapPosition | null;
}

/** The sites that the development team has near a position, on its map. */
export function NearbySites({ around: { latitude, longitude }, pinned }: Props) {
  const nearby = useGraphQuery<NearbySitesQuery>(query, { lat: latitude, lng: longitude });
  useAskAgain(nearby);
  // They stay until others are known.
  const [sites, setSites] = useState<readonly (RowOf<NearbySitesQuery, 'siteSelection'> | null)[]>([]);
  const found = nearby.data?.siteSelection;
  if (found?.length && found !== sites) setSites(found);

  return sites.map((site) => {
    if (!site) return null;
    const { db_id, street_no, street_name, lat, lng } = site;
    const address = [street_no, street_name].filter(Boolean).join(' ') || 'Chưa có địa chỉ';
    const isPinned = lat === pinned?.latitude && lng === pinned?.longitude;
    return lat && lng && !isPinned ? (
      <MyMarker key={db_id} title={address} coordinate={{ latitude: lat, longitude: lng }}>
        <View style={styles.marker}>
          <Text size={12} color={Colors.dark} style={styles.address}>
            {address}
          </Text>
          <Icon materialIcon="store" size={25} color={Colors.red} />
        </View>
      </MyMarker>
    ) : null;
  });
}

const styles = StyleSheet.create({
  marker: { alignItems: 'center' },
  address: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
});
