import dayjs, { type Dayjs } from 'dayjs';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { YearMonths } from '@/components/dates/YearMonths';
import { RecordView } from '@/components/details/RecordView';
import { BarFrame } from '@/components/frame/BarFrame';
import type { FrameProps } from '@/components/frame/FrameProps';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { EmptyView } from '@/components/states/EmptyView';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';
import { useCallQuery } from '@/data/useCallQuery';
import { useToday } from '@/platform/useToday';

const FIRST_MONTH = dayjs('1900-01-01');

interface Props<Whose, Result> extends Pick<FrameProps, 'guide'> {
  title: string;
  /** The store or the employee whose result it is; nothing where the employee is in no store. */
  whose: Whose | undefined;
  /** Gives nothing for a month without a result. */
  ask: (whose: Whose, month: Dayjs) => Promise<Result | null | undefined>;
  /** Shown as long as there is no result, in place of words. */
  blank?: Result;
  renderEmpty?: (retry: () => void) => ReactNode;
  /** The month stays in sight while the result scrolls. */
  isMonthFixed?: boolean;
  /** Stays above a result that scrolls. */
  head?: ReactNode;
  children: (result: Result, month: Dayjs) => ReactNode;
}

const noResult = () => (
  <EmptyView icon="format-list-bulleted" text="Không tìm thấy thông tin nào. Vui lòng chọn lại tháng." />
);

/**
 * The result of a month, which can be chosen. With another month, store or employee the figures go at once, and stay
 * gone until the new ones are there.
 */
export function MonthlyResult<Whose, Result>({
  title,
  guide,
  whose,
  ask,
  blank,
  renderEmpty = noResult,
  isMonthFixed = false,
  head,
  children,
}: Props<Whose, Result>) {
  const today = dayjs(useToday());
  const [month, setMonth] = useState(() => dayjs().startOf('month'));
  const [isChoosing, setIsChoosing] = useState(false);
  const query = useCallQuery(async () => (whose === undefined ? undefined : ask(whose, month)), {
    whose,
    month: month.format('YYYY-MM'),
  });

  function choose(chosen: Dayjs) {
    setIsChoosing(false);
    if (chosen.isSame(month, 'month')) query.reload();
    else setMonth(chosen);
  }

  const field = (
    <InputDropDown
      value={`Tháng ${month.format('MM/YYYY')}`}
      materialIcon="calendar"
      onPress={() => setIsChoosing(true)}
    />
  );
  return (
    <BarFrame title={title} guide={guide}>
      {isMonthFixed ? <View style={styles.fixed}>{field}</View> : null}
      {query.data ? head : null}
      {whose === undefined ? (
        <EmptyView icon="store-off-outline" text="Bạn chưa chọn cửa hàng" />
      ) : (
        <RecordView
          query={query}
          record={query.data ?? (query.error ? undefined : blank)}
          header={isMonthFixed ? null : field}
          empty={renderEmpty(query.reload)}
        >
          {(result) => children(result, month)}
        </RecordView>
      )}
      {isChoosing ? (
        // At the foot of the page, which stays in use above it.
        <View style={styles.months}>
          <YearMonths
            firstYear={month.year()}
            value={month}
            minMonth={FIRST_MONTH}
            maxMonth={today}
            onPick={choose}
          />
        </View>
      ) : null}
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  fixed: { paddingHorizontal: pageInset, paddingTop: pageInset },
  months: { borderTopWidth: 1, borderTopColor: Colors.greyBorder, backgroundColor: Colors.white },
});
