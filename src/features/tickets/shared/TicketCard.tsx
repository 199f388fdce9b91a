import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { IconText } from '@/components/details/IconText';
import { StatusChip } from '@/components/details/StatusChip';
import { ImageProgress } from '@/components/media/ImageProgress';
import { Text } from '@/components/Text';
import { useFromNow } from '@/components/utils/useFromNow';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners } from '@/config/theme/Shapes';

import { splitTransferCode } from './transferCode';

interface Props {
  code?: string | null;
  /** The first of its photos. */
  photo?: string | null;
  storeCode?: string | null;
  status?: string | null;
  /** Grey, where the status is one that this app doesn't know yet. */
  statusColor?: string;
  author?: string | null;
  category?: string | null;
  createdAt?: string | null;
  description?: string | null;
  isOverdue?: boolean;
  onPress: () => void;
}

/** One request of a store in a list, whichever service it comes from. */
export const TicketCard = ({
  code,
  photo,
  storeCode,
  status,
  statusColor = Colors.warm_grey,
  author,
  category,
  createdAt,
  description,
  isOverdue = false,
  onPress,
}: Props) => {
  const fromNow = useFromNow();
  const { transferCode, text } = splitTransferCode(description?.trim() ?? '');
  const subject = [transferCode, text].filter(Boolean).join(' - ');
  return (
    <Card onPress={onPress} style={styles.card}>
      <View style={styles.facts}>
        <View style={styles.side}>
          <ImageProgress source={{ uri: photo }} type="request" style={styles.photo} />
          <Text size={FontSizes.micro} color={Colors.warm_grey}>
            {code}
          </Text>
        </View>
        <View style={styles.main}>
          <View style={styles.line}>
            <Text face="bold" size={FontSizes.h18} style={styles.store}>
              {storeCode}
            </Text>
            {status ? <StatusChip text={status} color={statusColor} /> : null}
          </View>
          <IconText materialIcon="account" text={author} />
          <IconText materialIcon="wrench" text={category} />
          <View style={styles.line}>
            <Text size={FontSizes.micro} color={Colors.warm_grey}>
              {fromNow(createdAt)}
            </Text>
            {isOverdue ? (
              <Text face="demiBold" color={Colors.red}>
                Trễ hạn
              </Text>
            ) : null}
          </View>
        </View>
      </View>
      {subject ? (
        <Text face="lightItalic" numberOfLines={2} style={styles.description}>
          {subject}
        </Text>
      ) : null}
    </Card>
  );
};

const styles = StyleSheet.create({
  card: { gap: 10 },
  facts: { flexDirection: 'row', gap: 12 },
  side: { alignItems: 'center', gap: 4 },
  photo: { width: 80, height: 60, borderRadius: Corners.control },
  main: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  store: { flexGrow: 1 },
  description: { paddingTop: 8, borderTopWidth: 1, borderTopColor: Colors.greyBorder },
});
