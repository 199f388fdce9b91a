import { StyleSheet, View } from 'react-native';

import { Icon, type MaterialIconName } from '@/components/icons/Icon';
import { ColorCircleView } from '@/components/media/ColorCircleView';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { useFromNow } from '@/components/utils/useFromNow';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import type { AppNotification } from './AppNotification';
import { NotificationPicture } from './NotificationPicture';

const PICTURE_SIZE = 50;

const badges = new Map<unknown, { color: string; icon: MaterialIconName }>([
  [1, { color: '#8dc642', icon: 'cog-outline' }],
  [2, { color: '#e62976', icon: 'flag-variant-outline' }],
]);

interface Props {
  item: AppNotification;
  onPress: () => void;
}

export function NotificationItem({ item, onPress }: Props) {
  const badge = badges.get(item.action?.action_type);
  const title = item.title || 'Thông báo';
  const content = item.content.replace(/\s+/g, ' ');
  const sent = useFromNow()(item.sentAt);
  return (
    <Touchable
      label={item.isRead ? undefined : ['Chưa đọc', title, content, sent].join(', ')}
      onPress={onPress}
      style={[styles.row, !item.isRead && styles.unread]}
    >
      {badge ? (
        <ColorCircleView size={PICTURE_SIZE} color={badge.color}>
          <Icon materialIcon={badge.icon} size={24} color={Colors.whiteColor} />
        </ColorCircleView>
      ) : (
        <NotificationPicture uri={item.icon} size={PICTURE_SIZE} />
      )}
      <View style={styles.texts}>
        <Text face="bold" size={FontSizes.medium}>
          {title}
        </Text>
        <Text numberOfLines={2}>{content}</Text>
        <Text size={FontSizes.micro} color={Colors.black_434343}>
          {sent}
        </Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: Colors.gray_D9D9D9,
    backgroundColor: Colors.whiteColor,
  },
  unread: { backgroundColor: Colors.greyBorder },
  texts: { flex: 1, gap: 4 },
});
