import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { IconText } from '@/components/details/IconText';
import { Line } from '@/components/details/Line';
import { Icon } from '@/components/icons/Icon';
import { ImageProgress } from '@/components/media/ImageProgress';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import type { StoreCheckRow } from '@/store/checklists/checkHistorySlices';

interface Props {
  check: StoreCheckRow;
  /** Says when the check began and when it ended, instead of the end alone. */
  showsStart?: boolean;
  onPress?: () => void;
}

/** A finished check in a list, with how many criteria the store has failed. */
export function CheckCard({ check, showsStart = false, onPress }: Props) {
  const { code, store, user, start_time, end_time } = check;
  const disabled = check.disabled_item_quantity ?? 0;
  const { item_quantity: all, correct_item_quantity: correct } = check;
  const applicable = (all ?? 0) - disabled;
  const [above, below] = showsStart
    ? [dateText(start_time, 'DD-MM-YYYY HH:mm'), dateText(end_time, 'DD-MM-YYYY HH:mm')]
    : [dateText(end_time, 'DD-MM-YYYY'), dateText(end_time, 'HH:mm')];
  return (
    <Card onPress={onPress}>
      <View style={styles.quote}>
        <Icon materialIcon="format-quote-close" size={56} color={Colors.gray_245_247_249} />
      </View>
      <Title>{[store?.code, code].filter(Boolean).join(' - ')}</Title>
      <IconText
        materialIcon="star-half"
        iconColor={Colors.red2}
        color={Colors.dark}
        text={
          all == null || correct == null ? null : `Tiêu chí chưa đạt: ${applicable - correct}/${applicable}`
        }
      />
      <IconText
        materialIcon="star-outline"
        iconColor={Colors.red2}
        color={Colors.dark}
        text={`Tiêu chí không áp dụng: ${disabled}`}
      />
      <Line />
      <View style={styles.inspector}>
        <ImageProgress circle type="profile" source={{ uri: user?.avatar }} style={styles.portrait} />
        <View style={styles.name}>
          <Text face="medium" color={Colors.dark}>
            {user?.name}
          </Text>
          <Text numberOfLines={2} color={Colors.warm_grey}>
            {user?.position}
          </Text>
        </View>
        <View style={styles.end}>
          <IconText materialIcon="table-edit" text={above} />
          {showsStart ? (
            <IconText materialIcon="table-edit" text={below} />
          ) : (
            <Text color={Colors.warm_grey}>{below}</Text>
          )}
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  quote: { position: 'absolute', top: 4, right: 8, pointerEvents: 'none' },
  inspector: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  portrait: { width: 40, height: 40 },
  name: { flexGrow: 1, flexBasis: 90 },
  end: { marginLeft: 'auto', alignItems: 'flex-end' },
});
