import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { ColorCircleView } from '@/components/media/ColorCircleView';
import { lookOfRegion } from '@/config/financeAuditStatus';
import { Colors } from '@/config/theme/Colors';

/** How far a region has come: a coloured disc in a paler ring. */
export function RegionMark({ status }: { status: number | null | undefined }) {
  const look = lookOfRegion(status);
  if (!look) return null;
  return (
    <View role="img" aria-label={look.label} style={styles.mark}>
      <ColorCircleView size={SIZE} color={look.color} style={styles.ring} />
      <ColorCircleView size={SIZE - 8} color={look.color}>
        <Icon materialIcon={look.icon} size={22} color={Colors.white} />
      </ColorCircleView>
    </View>
  );
}

const SIZE = 42;

const styles = StyleSheet.create({
  mark: { alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', opacity: 0.5 },
});
