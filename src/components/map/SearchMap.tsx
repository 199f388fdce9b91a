import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import { SpokenText } from '@/components/SpokenText';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';
import { Corners, pageInset } from '@/config/theme/Shapes';
import { sendVietmapRequest, type Place } from '@/data/calls/sendVietmapRequest';
import { useCallQuery } from '@/data/useCallQuery';
import type { MapPosition } from '@/platform/MapView.types';

import { shadow } from '../frame/shadow';
import { LoadFailedRow } from '../lists/LoadFailedRow';
import { SearchField } from '../lists/SearchField';

/** Shorter texts fit too many places. */
const SHORTEST = 3;

const findPlaces = async ({ text }: { text: string }): Promise<readonly Place[] | null> =>
  text.trim().length < SHORTEST ? null : sendVietmapRequest({ path: 'search', params: { text } });

interface Props {
  autoFocus?: boolean;
  onChooseAddress?: (position: MapPosition) => void;
}

/** Finds a place by its address, from a field that floats over a map. */
export function SearchMap({ autoFocus, onChooseAddress }: Props) {
  const [text, setText] = useState('');
  const { data: places, error, reload } = useCallQuery(findPlaces, { text });

  function choose({ geometry }: Place) {
    Keyboard.dismiss();
    setText('');
    const [longitude, latitude] = geometry?.coordinates ?? [];
    if (latitude !== undefined && longitude !== undefined) onChooseAddress?.({ latitude, longitude });
  }

  return (
    <View style={styles.box}>
      <SearchField
        placeholder="Nhập địa chỉ, khu vực"
        maxLength={50}
        autoFocus={autoFocus}
        value={text}
        onSearch={setText}
      />
      {error ? (
        <View style={styles.places}>
          <LoadFailedRow hasInset onRetry={reload} />
        </View>
      ) : null}
      {places ? (
        <ScrollView style={styles.places} keyboardShouldPersistTaps="handled">
          {places.length === 0 ? (
            <SpokenText role="status" style={styles.nothing}>
              Không tìm thấy địa chỉ này
            </SpokenText>
          ) : null}
          {places.map((place, index) => (
            <Touchable
              key={`${index} ${place.properties?.label}`}
              style={styles.place}
              onPress={() => choose(place)}
            >
              <Text numberOfLines={1} color={Colors.dark}>
                {place.properties?.label}
              </Text>
            </Touchable>
          ))}
        </ScrollView>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { position: 'absolute', top: 0, left: 0, right: 0 },
  places: {
    ...shadow(5),
    flexGrow: 0,
    maxHeight: 222,
    marginHorizontal: pageInset,
    borderRadius: Corners.control,
  },
  nothing: { padding: pageInset },
  place: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: pageInset,
    borderBottomWidth: 1,
    borderBottomColor: Colors.greyBorder,
  },
});
