import { StyleSheet, View } from 'react-native';

import { ImageProgress } from '@/components/media/ImageProgress';
import { Text } from '@/components/Text';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import type { TicketComment } from './commentsOn';

/** What somebody has to say about a request. */
export const CommentRow = ({
  comment: { avatar, created_by, employee_id, department, content, created_at },
}: {
  comment: TicketComment;
}) => (
  <View style={styles.row}>
    <ImageProgress circle type="profile" source={{ uri: avatar }} style={styles.avatar} />
    <View style={styles.texts}>
      <Text face="bold">{created_by}</Text>
      <Text size={FontSizes.micro} color={Colors.warm_grey}>
        {[employee_id, department].filter(Boolean).join(' - ')}
      </Text>
      <Text size={FontSizes.medium}>{content}</Text>
      <Text face="lightItalic" size={FontSizes.micro} color={Colors.warm_grey}>
        {dateText(created_at, 'DD-MM-YYYY HH:mm')}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  avatar: { width: 30, height: 30 },
  texts: { flex: 1, gap: 2 },
});
