import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { TextValueSpaceBetween } from '@/components/details/TextValueSpaceBetween';
import { CheckBox } from '@/components/inputs/CheckBox';

interface StockPlace {
  readonly batch_id?: string | null;
  readonly quantity?: number | null;
  readonly unit?: string | null;
  readonly location_code?: string | null;
}

interface Props<Place> {
  places: readonly Place[];
  /** For places to choose from. */
  onPress?: (place: Place) => void;
}

/** Where a product lies: everywhere that is known, or only where some is left. */
export function StockPlaces<Place extends StockPlace>({ places, onPress }: Props<Place>) {
  const [hidesEmpty, setHidesEmpty] = useState(false);
  const shown = hidesEmpty ? places.filter(({ quantity }) => (quantity ?? 0) > 0) : places;
  return (
    <View>
      <CheckBox
        showsLabel
        label="Vị trí còn tồn"
        value={hidesEmpty}
        onValueChange={() => setHidesEmpty(!hidesEmpty)}
      />
      {shown.map((place, index) => (
        <Card key={index} style={styles.card} onPress={onPress && (() => onPress(place))}>
          {place.batch_id ? <Line text="Batch id" value={place.batch_id} /> : null}
          <Line text="Số lượng" value={place.quantity} />
          <Line text="Đơn vị" value={place.unit} />
          <Line text="Mã vị trí" value={place.location_code} isLast />
        </Card>
      ))}
    </View>
  );
}

const Line = ({ isLast, ...line }: { text: string; value?: string | number | null; isLast?: boolean }) => (
  <TextValueSpaceBetween {...line} containerStyle={[styles.line, isLast && styles.last]} />
);

const styles = StyleSheet.create({
  card: { gap: 0, paddingVertical: 4 },
  line: { paddingVertical: 9 },
  last: { borderBottomWidth: 0 },
});
