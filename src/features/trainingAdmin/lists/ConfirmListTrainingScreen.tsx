/*
 * Lists the registrations that wait for approval, lets them be ticked one by one or all together,
 * and approves the ticked ones in one go. The ticks are kept by db_id and matched with the loaded
 * rows on each render. After an approval, and after one that failed, this list and the opener's
 * are brought up to date; a success also shows a notice.
 */
import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { CheckBox } from '@/components/inputs/CheckBox';
import { PagedList } from '@/components/lists/PagedList';
import { useTicks } from '@/components/lists/useTicks';
import { Colors } from '@/config/theme/Colors';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';

import { decideOn } from '../decision/decideOn';
import { DecisionNotice, type Outcome } from '../decision/DecisionNotice';
import { useRegistrations } from '../registrations';
import { RegistrationCard } from './RegistrationCard';

export interface ConfirmListParams {
  /** Called after an approval, and after one that was refused. */
  onRefresh?: () => void;
}

/** Approves many registrations in one step. */
export function ConfirmListTrainingScreen() {
  const { onRefresh } = useRoute<'ConfirmListTrainingScreen'>().params;
  const registrations = useRegistrations({ tracking_status: 'Registered' }, { limit: 256 });
  const ticks = useTicks(registrations.edition);
  const [outcome, setOutcome] = useState<Outcome | null>(null);
  const submit = useSubmit();
  const { rows } = registrations;
  // Derived from the rows, so a tick whose row has gone is neither counted nor sent.
  const ticked = rows.filter(({ db_id }) => ticks.has(db_id));
  // An empty list would give 0 === 0, so the list has to be loaded as well.
  const isAllTicked = registrations.isLoaded && ticked.length === rows.length;

  function showNow() {
    registrations.renew();
    onRefresh?.();
  }

  // The ticked rows are those of the render in which the button was pressed. Their number
  // therefore still holds in onSent after the ticks were cleared.
  const approve = () =>
    submit({
      send: () => decideOn(ticked, { action: 'Approve' }),
      // Only the length of the answer counts: three asked for and two done lets the notice tell of
      // one that no longer waits.
      onSent: ({ length }) => {
        ticks.clear();
        showNow();
        setOutcome({ message: 'Duyệt đăng ký thành công', asked: ticked.length, done: length });
      },
      // Some of them may have been approved all the same.
      onFailed: showNow,
    });

  // The button for all ticks every row loaded so far, and takes all ticks back once none is left
  // to tick.
  return (
    <BarFrame title="Duyệt nhiều đăng ký">
      <PagedList
        source={registrations}
        emptyText="Không có đăng ký nào chờ duyệt"
        renderItem={(registration) => (
          <RegistrationCard
            registration={registration}
            mark={
              <CheckBox
                isRound
                label={`Chọn ${registration.attendee?.name ?? 'học viên'}`}
                value={ticks.has(registration.db_id)}
                onValueChange={() => ticks.toggle(registration.db_id)}
              />
            }
          />
        )}
      />
      <FootBar>
        <Button
          outlined={isAllTicked}
          text={isAllTicked ? 'Hủy chọn tất cả ' : 'Chọn tất cả'}
          onPress={() => ticks.setKeys(isAllTicked ? [] : rows.map(({ db_id }) => db_id))}
        />
        <Button
          text="Duyệt đăng ký"
          color={Colors.green_25_172_0}
          disabled={ticked.length === 0}
          onPress={() => void approve()}
        />
      </FootBar>
      {outcome ? <DecisionNotice outcome={outcome} onClose={() => setOutcome(null)} /> : null}
    </BarFrame>
  );
}
