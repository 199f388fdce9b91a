import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Touchable } from '@/components/Touchable';
import { useRoom } from '@/platform/useRoom';
import type { MenuHomeEntry } from '@/store/home/menuHomeSlice';

import { EntryPicture } from '../shared/pictures/EntryPicture';
import { entryLabel } from './entryLabel';
import type { ModuleStatus } from './moduleStatus';
import { StatusBadge } from './StatusBadge';

interface Props {
  entry: MenuHomeEntry;
  onPress: () => void;
  /** In the favourites editor: what a touch does. */
  status?: ModuleStatus;
}

/** A feature's tile: four of them fill a line. */
export function ModuleMenuItem({ entry, onPress, status }: Props) {
  const { isNarrow } = useRoom();
  return (
    <Touchable onPress={onPress} disabled={status === 'added'} style={styles.tile}>
      <EntryPicture entry={entry} />
      <Text size={FontSizes.micro} color={Colors.dark} numberOfLines={isNarrow ? 4 : 2} style={styles.name}>
        {entryLabel(entry)}
      </Text>
      {status ? (
        <View style={styles.badge}>
          <StatusBadge status={status} size={22} />
        </View>
      ) : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: { width: '25%', alignItems: 'center', gap: 8, paddingVertical: 10, paddingHorizontal: 3 },
  name: { textAlign: 'center' },
  badge: { position: 'absolute', top: 2, right: 8, borderRadius: 11, backgroundColor: Colors.white },
});
