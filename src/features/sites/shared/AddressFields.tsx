import { StyleSheet, View } from 'react-native';

import { InputDropDown } from '@/components/inputs/InputDropDown';
import { InputTitle } from '@/components/inputs/InputTitle';
import type { MovedOn } from '@/components/utils/useEdits';
import { useRoom } from '@/platform/useRoom';

import type { SitePlace } from './SitePlace';

type Address = Pick<SitePlace, 'street_no' | 'street_name' | 'position'>;

interface Props {
  address: Address;
  onChange: (change: Partial<Address>) => void;
  /** Opens the map, where the position is chosen: `useLocationPicker`, or a screen of the form's own. */
  onOpenMap: () => void;
  isForce?: boolean;
  /** Of a form over premises that are known. */
  movedOn?: MovedOn<Address>;
  /** Some forms go without a position. */
  needsPosition?: boolean;
}

const degrees = (value?: number) => value?.toFixed(5);

/** Street and house number as typed, and the position as the map gave it. */
export function AddressFields({
  address,
  onChange,
  onOpenMap,
  isForce,
  movedOn,
  needsPosition = isForce,
}: Props) {
  const { isNarrow } = useRoom();
  return (
    <>
      <InputTitle
        title="Đường"
        isForce={isForce}
        value={address.street_name}
        onChangeText={(street_name) => onChange({ street_name })}
        error={movedOn?.('street_name')}
        inputProps={{ placeholder: 'Vui lòng nhập' }}
      />
      <InputTitle
        title="Số nhà"
        isForce={isForce}
        value={address.street_no}
        onChangeText={(street_no) => onChange({ street_no })}
        error={movedOn?.('street_no')}
        inputProps={{ placeholder: 'Vui lòng nhập' }}
      />
      <View style={isNarrow ? null : styles.line}>
        {(['latitude', 'longitude'] as const).map((side) => (
          <View key={side} style={isNarrow ? null : styles.half}>
            <InputDropDown
              title={side === 'latitude' ? 'Latitude' : 'Longitude'}
              isForce={needsPosition}
              materialIcon="map-marker"
              placeholder="Vui lòng chọn"
              value={degrees(address.position?.[side])}
              onPress={onOpenMap}
              error={movedOn?.('position', (position) => position[side].toFixed(5))}
            />
          </View>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', gap: 10 }, half: { flex: 1 } });
