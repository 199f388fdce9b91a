/*
 * Draws a share as a coloured line over a grey track, ending in a round knob.
 */
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';

/**
 * The percentage may lie outside 0 to 100: 120 fills the track, while 0 or less draws neither line
 * nor knob.
 */
interface Props {
  percent: number;
  color: string;
}

/** A share of a whole, with a knob where it ends. */
export const CountProgressBar = ({ percent, color }: Props) => (
  <View style={styles.bar}>
    <View style={styles.track} />
    {percent > 0 ? (
      <View style={[styles.share, { width: `${Math.min(percent, 100)}%` }]}>
        <View style={[styles.line, { backgroundColor: color }]} />
        <View style={[styles.knob, { borderColor: color }]} />
      </View>
    ) : null}
  </View>
);

/**
 * The least width equals the knob's, so a share of 1% still shows it whole.
 */
const styles = StyleSheet.create({
  bar: { height: 14, justifyContent: 'center' },
  track: { height: 4, borderRadius: 3, backgroundColor: Colors.grayIcon },
  share: {
    position: 'absolute',
    left: 0,
    minWidth: 14,
    height: 14,
    flexDirection: 'row',
    alignItems: 'center',
  },
  line: { flex: 1, height: 4, borderRadius: 3 },
  knob: { width: 14, height: 14, borderWidth: 3, borderRadius: 7, backgroundColor: Colors.white },
});
