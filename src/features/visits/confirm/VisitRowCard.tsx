import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { StatusChip } from '@/components/details/StatusChip';
import { Icon } from '@/components/icons/Icon';
import { DefaultAvatar } from '@/components/media/DefaultAvatar';
import { FallbackImage } from '@/components/media/FallbackImage';
import { Text } from '@/components/Text';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';

import type { VisitRow } from './groupList';

const answers = {
  waiting: { text: 'Chờ xác nhận', color: Colors.warm_grey, icon: 'checkbox-marked-circle' },
  accepted: { text: 'Xác nhận', color: Colors.blue, icon: 'checkbox-marked-circle' },
  rejected: { text: 'Từ chối', color: Colors.red, icon: 'close-circle' },
} as const;

function answerTo({ storeUserTrackingConfirmation: answer }: VisitRow) {
  if (answer?.db_status == null) return answers.waiting;
  return answer.db_status === 0 ? answers.accepted : answers.rejected;
}

/** Who came to the store, when, and what the store says to it. */
export function VisitRowCard({ visit }: { visit: VisitRow }) {
  const { created_at, time_checkout, user } = visit;
  const { text, color, icon } = answerTo(visit);
  return (
    <View style={styles.row}>
      <View style={styles.day}>
        <Text face="demiBold" size={30} color={Colors.charcoal_grey}>
          {dateText(created_at, 'DD')}
        </Text>
        <Text face="light" color={Colors.warm_grey}>
          {dateText(created_at, 'MMM')}
        </Text>
      </View>
      <Card style={styles.card}>
        <View>
          <FallbackImage
            source={user?.avatar}
            styleContainer={styles.photo}
            defaultView={<DefaultAvatar width={55} height={55} size={34} />}
          />
          <View style={styles.answer}>
            <Icon materialIcon={icon} size={16.5} color={color} />
          </View>
        </View>
        <View style={styles.texts}>
          <View style={styles.line}>
            <Text face="medium" numberOfLines={1} style={styles.name}>
              {user?.name ?? 'Not available'}
            </Text>
            <StatusChip text={text} color={color} />
          </View>
          <View style={styles.line}>
            <Text color={Colors.warm_grey} style={styles.arrival}>
              Giờ vào {dateText(created_at, 'HH:mm')}
            </Text>
            {time_checkout ? (
              <Text color={Colors.warm_grey}>Giờ ra {dateText(time_checkout, 'HH:mm')}</Text>
            ) : null}
          </View>
        </View>
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: pageInset },
  day: { minWidth: 52, alignItems: 'center' },
  card: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  photo: { width: 55, height: 55, borderRadius: 28 },
  answer: {
    position: 'absolute',
    right: -4,
    bottom: -2,
    padding: 1,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  texts: { flex: 1, gap: 8 },
  // On a narrow phone the answer goes below the name, and one time below the other.
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
  name: { flexGrow: 1 },
  arrival: { flexGrow: 1 },
});
