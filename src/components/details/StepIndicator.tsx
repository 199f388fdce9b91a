import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';

import { Icon } from '../icons/Icon';
import { Text } from '../Text';

interface StepIndicatorProps {
  steps: readonly string[];
  /** The position of the step that is being done; those before it are finished. */
  current: number;
  /** The task ended at this step without being done. */
  isStopped?: boolean;
  /** The positions of steps that can be left out, and were: they keep their numbers. */
  skipped?: readonly number[];
}

/** How far a task of several steps has come. */
export const StepIndicator = ({ steps, current, isStopped = false, skipped = [] }: StepIndicatorProps) => (
  <View
    accessible
    accessibilityLabel={`Bước ${current + 1} trên ${steps.length}: ${steps[current]}`}
    style={styles.steps}
  >
    {steps.map((step, position) => {
      const isReached = position <= current;
      const isDone = position < current && !skipped.includes(position);
      return (
        <View key={step} style={styles.step}>
          {position > 0 && <View style={[styles.line, styles.before, isReached && styles.reached]} />}
          {position < steps.length - 1 && (
            <View style={[styles.line, styles.after, position < current && styles.reached]} />
          )}
          <View
            style={[
              styles.circle,
              isReached && styles.reached,
              isStopped && position === current && styles.stopped,
            ]}
          >
            {isDone || (isStopped && position === current) ? (
              <Icon materialIcon={isDone ? 'check' : 'close'} size={18} color={Colors.white} />
            ) : (
              <Text
                face="demiBold"
                color={isReached ? Colors.white : Colors.warm_grey}
                maxFontSizeMultiplier={1.2}
              >
                {position + 1}
              </Text>
            )}
          </View>
          <Text
            face={position === current ? 'demiBold' : 'regular'}
            color={isReached ? Colors.dark : Colors.warm_grey}
            style={styles.name}
          >
            {step}
          </Text>
        </View>
      );
    })}
  </View>
);

const circle = 28;

const styles = StyleSheet.create({
  steps: { flexDirection: 'row', paddingVertical: 12 },
  step: { flex: 1, alignItems: 'center', gap: 6 },
  line: {
    position: 'absolute',
    top: circle / 2 - 1,
    width: '50%',
    height: 2,
    backgroundColor: Colors.grayText,
  },
  before: { left: 0 },
  after: { right: 0 },
  circle: {
    width: circle,
    height: circle,
    borderRadius: circle / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.greyBorder,
  },
  reached: { backgroundColor: Colors.primaryKeyColor },
  stopped: { backgroundColor: Colors.red_F13642 },
  name: { textAlign: 'center', paddingHorizontal: 4 },
});
