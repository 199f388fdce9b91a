import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { Touchable } from '@/components/Touchable';
import type { MenuHomeEntry } from '@/store/home/menuHomeSlice';

import { EntryPicture } from '../shared/pictures/EntryPicture';
import { entryLabel } from './entryLabel';
import type { ModuleStatus } from './moduleStatus';
import { StatusBadge } from './StatusBadge';

interface Props {
  entry: MenuHomeEntry;
  onPress: () => void;
  status?: ModuleStatus;
}

/** A feature that was searched for. */
export const ModuleSearchItem = ({ entry, onPress, status }: Props) => (
  <Touchable onPress={onPress} disabled={status === 'added'} style={styles.row}>
    <EntryPicture entry={entry} size={46} />
    <Text color={Colors.dark} numberOfLines={2} style={styles.name}>
      {entryLabel(entry)}
    </Text>
    {status ? <StatusBadge status={status} size={25} /> : null}
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 22, paddingHorizontal: 20, paddingVertical: 12 },
  name: { flex: 1 },
});
