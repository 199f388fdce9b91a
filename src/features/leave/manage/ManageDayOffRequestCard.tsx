/*
 * Draws one request in the managers' list: who wants to go, what kind of leave it is, how far its
 * verification has come and which days it takes. The colour of the left edge follows db_status.
 * The card keeps no state and reports taps to its parent through two callbacks, one for the body
 * and one for the three dots.
 */
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { Card } from '@/components/Card';
import { Icon } from '@/components/icons/Icon';
import { ImageProgress } from '@/components/media/ImageProgress';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { lookOfLeave } from '@/config/leaveStatus';
import { Colors } from '@/config/theme/Colors';
import { Corners } from '@/config/theme/Shapes';

import { LeaveDays } from '../LeaveDays';
import type { ManagedLeaveRequest } from '../leaveQueries';
import { VerifyMark } from '../VerifyMark';

interface Props {
  item: ManagedLeaveRequest;
  onPress: () => void;
  /**
   * Can't be called for a request whose apiPermissions are null or empty, as the dots are then
   * left out.
   */
  onPressThreeDot: () => void;
}

/** A leave request of somebody whom the employee manages. */
export function ManageDayOffRequestCard({ item, onPress, onPressThreeDot }: Props) {
  const { user } = item;
  // Compared with exactly "Male"; any other value takes the second icon and colour.
  const isMan = user?.gender === 'Male';
  // The dots lie beside the Touchable and not inside it, so a tap on them doesn't open the request
  // as well. The choice between button and null also keeps a length of 0 from being rendered,
  // which React Native refuses outside a Text.
  return (
    <Card style={[styles.card, { borderLeftColor: lookOfLeave(item.db_status).edge }]}>
      <Touchable onPress={onPress} style={styles.body}>
        <ImageProgress circle type="profile" source={{ uri: user?.avatar }} style={styles.avatar} />
        <View style={styles.facts}>
          <View style={styles.line}>
            <Text face="demiBold">{user?.name}</Text>
            <Icon
              materialIcon={isMan ? 'gender-male' : 'gender-female'}
              size={18}
              color={isMan ? Colors.primaryKeyColor : Colors.pink}
            />
          </View>
          <Text color={Colors.warm_grey}>{user?.position}</Text>
          <View style={styles.line}>
            <Text color={Colors.warm_grey}>{item.storeDateOffType?.name}</Text>
            <VerifyMark status={item.db_verify_status} />
          </View>
          <LeaveDays request={item} />
        </View>
      </Touchable>
      {item.apiPermissions?.length ? (
        <IconButton materialIcon="dots-horizontal" color={Colors.charcoal_grey} onPress={onPressThreeDot} />
      ) : null}
    </Card>
  );
}

/**
 * The card has no padding and the body brings its own, so the body's touch area reaches up to the
 * coloured edge. The facts take the width that the avatar of 50 leaves, and a line wraps when a
 * long name has no room beside its icon.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 0,
    gap: 0,
    borderLeftWidth: 10,
    borderRadius: Corners.card,
  },
  body: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 12,
    paddingLeft: 12,
  },
  avatar: { width: 50, height: 50 },
  facts: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
});
