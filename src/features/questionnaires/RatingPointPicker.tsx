/*
 * Shows an answer's name beside its points, and on a touch opens a dialog with one row per point.
 * The only state kept here is whether the dialog is open: the points come from the parent and
 * change when it passes a new `value` after `onPick`. "Xong" and going back close the dialog
 * without picking.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { DialogCard } from '@/components/dialogs/DialogCard';
import { DialogContainer } from '@/components/dialogs/DialogContainer';
import { PickerRow } from '@/components/lists/PickerRow';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners } from '@/config/theme/Shapes';

interface Props {
  /** What is rated. */
  name: string;
  /**
   * The points given now; the row with this number is marked as picked.
   */
  value: number;
  /** The points run from 1 to this. */
  max: number;
  /**
   * Gets the touched point, even if it is the one already given.
   */
  onPick: (point: number) => void;
}

/** The points given to one answer; a touch asks for others. */
export function RatingPointPicker({ name, value, max, onPick }: Props) {
  const [isChoosing, setIsChoosing] = useState(false);
  const close = () => setIsChoosing(false);

  return (
    <>
      <Touchable label={`${name}: ${value} điểm`} onPress={() => setIsChoosing(true)} style={styles.row}>
        <View style={styles.box}>
          <Text face="demiBold" size={FontSizes.medium} color={Colors.primaryKeyColor}>
            {value}
          </Text>
        </View>
        <Text size={FontSizes.medium} style={styles.name}>
          {name}
        </Text>
      </Touchable>
      <DialogContainer visible={isChoosing} onBack={close}>
        <DialogCard title={name} footer={<Button text="Xong" onPress={close} />}>
          <View>
            {Array.from({ length: max }, (_, index) => index + 1).map((point) => (
              <PickerRow
                key={point}
                label={String(point)}
                isPicked={point === value}
                onPress={() => {
                  // One touch both closes and picks. With a `max` of 5 the rows run from 1 to 5,
                  // and touching the fourth calls `onPick(4)`.
                  close();
                  onPick(point);
                }}
              />
            ))}
          </View>
        </DialogCard>
      </DialogContainer>
    </>
  );
}

/**
 * The row is at least 44 high around a box of at least 36, which leaves more room to touch; a long
 * name shrinks to the space beside the box.
 */
const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10 },
  box: {
    minWidth: 40,
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.gray,
    borderRadius: Corners.control,
    backgroundColor: Colors.white,
  },
  name: { flexShrink: 1 },
});
