import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconText } from '@/components/details/IconText';
import { ImageProgress } from '@/components/media/ImageProgress';
import { Text } from '@/components/Text';
import { useFromNow } from '@/components/utils/useFromNow';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

interface Props {
  author?: { name?: string | null; avatar?: string | null } | null;
  /** Stands between who asks and who is asked. */
  addressing: string;
  category?: string | null;
  createdAt?: string | null;
  priority?: string | null;
  store?: { code?: string | null; address?: string | null; district?: string | null } | null;
  /** The status, or whatever else belongs to the head. */
  children?: ReactNode;
}

/** Who asks whom, when, how urgently, and for which store. */
export function TicketHead({ author, addressing, category, createdAt, priority, store, children }: Props) {
  const fromNow = useFromNow();
  return (
    <View style={styles.head}>
      <ImageProgress circle type="profile" source={{ uri: author?.avatar }} style={styles.avatar} />
      <View style={styles.facts}>
        <Text size={FontSizes.medium}>
          <Text face="bold">{author?.name}</Text> {addressing} <Text face="bold">{category}</Text>
        </Text>
        <Text color={Colors.warm_grey}>{[fromNow(createdAt), priority].filter(Boolean).join(' - ')}</Text>
        {store ? (
          <IconText
            icon="place"
            text={[[store.address, store.district].filter(Boolean).join(', '), store.code]
              .filter(Boolean)
              .join(' - ')}
          />
        ) : null}
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', gap: 12 },
  avatar: { width: 50, height: 50 },
  facts: { flex: 1, gap: 4 },
});
