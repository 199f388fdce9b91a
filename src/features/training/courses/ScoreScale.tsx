import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Slider } from '@/components/inputs/Slider';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

interface Props {
  value: number;
  onChange: (score: number) => void;
  disabled: boolean;
  label: string;
}

const scores = Array.from({ length: 10 }, (_, index) => index + 1);
const trackColors = [
  'red',
  'red',
  'red',
  'red',
  'rgba(255, 0, 0, 0.89)',
  'rgba(249, 153, 48, 0.86)',
  'rgba(249, 153, 48, 0.86)',
  '#8dc642',
  '#8dc642',
] as const;

/** A score from 1 to 10, from a sad face to a smiling one. */
export const ScoreScale = ({ value, onChange, disabled, label }: Props) => (
  <View>
    <View style={styles.faces}>
      <Icon materialIcon="emoticon-sad-outline" size={24} color={Colors.red} />
      <View style={styles.gap} />
      <Icon materialIcon="emoticon-happy-outline" size={24} color={Colors.orange} />
      <Icon materialIcon="emoticon-outline" size={24} color={Colors.green} />
    </View>
    <Slider
      label={label}
      minimumValue={1}
      maximumValue={10}
      step={1}
      value={value}
      onValueChange={onChange}
      disabled={disabled}
      trackColors={trackColors}
    />
    <View style={styles.scores}>
      {scores.map((score, index) => (
        <Text
          key={score}
          maxFontSizeMultiplier={1.2}
          face={score === value ? 'demiBold' : 'regular'}
          size={score === value ? FontSizes.h20 : FontSizes.small}
          color={score === value ? Colors.charcoal_grey : Colors.warm_grey}
          style={[styles.score, { left: `${(index / 9) * 100}%` }]}
        >
          {score}
        </Text>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  faces: { flexDirection: 'row', justifyContent: 'flex-end', gap: 36, paddingRight: 16 },
  gap: { width: 32 },
  // Each number stands below the place of the thumb that chooses it.
  scores: { height: 36, marginHorizontal: 14 },
  score: {
    position: 'absolute',
    // Room for "10" as it looks when it is chosen.
    width: 48,
    marginLeft: -24,
    height: 36,
    lineHeight: 36,
    textAlign: 'center',
  },
});
