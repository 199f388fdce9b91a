import { StyleSheet } from 'react-native';

import { Card } from '@/components/Card';
import { CollapsibleSection } from '@/components/details/CollapsibleSection';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { openAddress } from '@/platform/openAddress';

interface Rack {
  readonly file_name?: string | null;
  readonly file?: string | null;
  /** What a finished check says of it: 1 for passed. */
  readonly db_status?: number | null;
}

interface Props {
  racks: readonly Rack[];
  startsOpen?: boolean;
}

/** How the store's racks should look: documents that open at a tap. */
export const Planogram = ({ racks, startsOpen }: Props) => (
  <CollapsibleSection title="Planogram" startsOpen={startsOpen}>
    {racks.map(({ file_name, file, db_status }, index) => (
      <Card key={index} onPress={file ? () => openAddress(file) : undefined} style={styles.rack}>
        {db_status === undefined ? null : (
          <Icon
            icon={db_status === 1 ? 'checkbox-checked' : 'checkbox-unchecked'}
            color={Colors.gray_187_187_187}
          />
        )}
        <Text style={styles.name}>{file_name}</Text>
        <Icon icon="download" color={Colors.blue} />
      </Card>
    ))}
  </CollapsibleSection>
);

const styles = StyleSheet.create({
  rack: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1 },
});
