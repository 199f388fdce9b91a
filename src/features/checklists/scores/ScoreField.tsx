import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Slider } from '@/components/inputs/Slider';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { AppTranslations } from '@/config/theme/AppTranslations';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

interface Props {
  /** The criterion that is scored, to a screen reader. */
  name: string;
  /** 0 where no score was given yet. */
  score: number;
  maximum?: number | null;
  /** Without it the score is only read. */
  onScore?: (score: number) => void;
}

/** Higher scores are given with the slider alone. */
const BUTTONS = 5;

/** A score from 1 to the highest that a criterion can get. */
export function ScoreField({ name, score, maximum, onScore }: Props) {
  /** The thumb stays under the finger; the score is the nearest whole number. */
  const [held, setHeld] = useState(score);
  const highest = Math.max(maximum ?? 1, 1);
  function give(position: number) {
    setHeld(position);
    const next = Math.round(position);
    if (next !== score) onScore?.(next);
  }

  return (
    <View>
      <Text face="medium">{AppTranslations.t('components.audit_nso_item.rating')}</Text>
      <Slider
        label={`Số điểm: ${name}`}
        value={Math.round(held) === score ? held : score}
        minimumValue={1}
        maximumValue={highest}
        disabled={!onScore}
        onValueChange={give}
        style={styles.slider}
        thumb={
          <View style={[styles.thumb, score > 0 && styles.given]}>
            <Text face="bold" color={Colors.white}>
              {score || ''}
            </Text>
          </View>
        }
      />
      <View style={[styles.numbers, highest <= BUTTONS && styles.belowSlider]}>
        {Array.from({ length: Math.min(maximum ?? 0, BUTTONS) }, (_, index) => index + 1).map((number) => (
          <Touchable
            key={number}
            label={`${number} điểm: ${name}`}
            accessibilityRole="radio"
            accessibilityState={{ checked: number === score, disabled: !onScore }}
            disabled={!onScore}
            onPress={() => give(number)}
            style={styles.number}
          >
            <Text
              face="demiBold"
              size={FontSizes.h18}
              color={number === score ? Colors.red_rgba : Colors.gray_text_rgba}
            >
              {number}
            </Text>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  thumb: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.gray_187_187_187,
  },
  given: { backgroundColor: Colors.primaryKeyColor },
  slider: { marginHorizontal: 8 },
  numbers: { flexDirection: 'row', columnGap: 8 },
  // Where there is room, each number stands below the place where the thumb gives it.
  belowSlider: { columnGap: 0, justifyContent: 'space-between' },
  number: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
