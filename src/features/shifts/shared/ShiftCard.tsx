import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Line } from '@/components/details/Line';
import { EmptyView } from '@/components/states/EmptyView';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { CHECKED_IN, convertStatusToColor, labelOfStatus } from '@/config/shiftStatus';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { ShiftCardFrame } from './ShiftCardFrame';
import { ShiftEventRow, type ShiftEvent } from './ShiftEventRow';
import { workedTimeText } from './shiftTexts';

interface Props {
  status?: number | null;
  /** The status in the service's own words. */
  statusText?: string | null;
  /** What is known of the shift, line by line. */
  children: ReactNode;
  events: readonly ShiftEvent[];
  workedSeconds?: number | null;
  /** The one thing to be done about the shift. Where no service takes it, only its look is drawn. */
  action?: { text: string; onPress?: () => void };
}

/** Whether a start has no end after it, in whichever order they come. */
const lacksEnd = (events: readonly ShiftEvent[]) =>
  events.some(
    ({ isStart, time: start }) =>
      isStart && !events.some((event) => !event.isStart && (event.time ?? '') >= (start ?? '')),
  );

/** A worked shift with its starts and ends, whichever service it comes from. */
export function ShiftCard({ status, statusText, children, events, workedSeconds, action }: Props) {
  const color = convertStatusToColor(status);
  const isForgotten = status !== CHECKED_IN && lacksEnd(events);
  const Bar = action?.onPress ? Touchable : View;
  return (
    <ShiftCardFrame>
      <Text color={color && Colors.white} style={[styles.status, { backgroundColor: color }]}>
        {statusText || labelOfStatus(status)}
      </Text>
      <View style={styles.facts}>{children}</View>
      <Line />
      {events.length > 0 ? (
        <>
          {events.map((event, index) => (
            <ShiftEventRow key={index} {...event} />
          ))}
          {isForgotten ? <ShiftEventRow isStart={false} /> : null}
        </>
      ) : (
        <EmptyView text="Bạn chưa thực hiện ca làm việc này." />
      )}
      <Line />
      <Text face="medium" style={styles.worked}>
        Số giờ làm: {workedTimeText(workedSeconds)}
      </Text>
      {action ? (
        <Bar onPress={action.onPress} aria-hidden={!action.onPress} style={styles.action}>
          <Text face="demiBold" size={FontSizes.medium} color={Colors.white}>
            {action.text}
          </Text>
        </Bar>
      ) : null}
    </ShiftCardFrame>
  );
}

const styles = StyleSheet.create({
  status: {
    alignSelf: 'flex-end',
    maxWidth: '70%',
    paddingVertical: 4,
    paddingLeft: 14,
    paddingRight: 10,
    borderTopLeftRadius: 14,
    borderBottomLeftRadius: 14,
    overflow: 'hidden',
  },
  facts: { padding: 12, gap: 8 },
  worked: { padding: 12, textAlign: 'right' },
  action: {
    minHeight: 48,
    padding: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: Colors.blue,
  },
});
