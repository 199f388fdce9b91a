/*
 * Finds out who the employee is, turns the position code into tabs and passes them to DailyTasks.
 * Until the user is known, a spinner or a failure with a retry takes its place.
 */
import { BarFrame } from '@/components/frame/BarFrame';
import { LoadFailed } from '@/components/lists/LoadFailed';
import { PageSpinner } from '@/components/states/PageSpinner';
import { findCurrentUser } from '@/data/calls/GetMeRestApi';
import { useCallQuery } from '@/data/useCallQuery';
import { GUIDE_CHECK_LIST } from '@/features/help/shared/guides/GUIDE_CHECK_LIST';

import { useUnsentWork } from '../photoTask/useUnsentWork';
import { tabsOf } from './checklistTabs';
import { DailyTasks } from './DailyTasks';

/** What the employee's store, or the employee, has to do each day. */
export function CheckListScreen() {
  const user = useCallQuery(findCurrentUser, {});
  // Called above body(), so the hook stays mounted while the spinner or the failure replaces the
  // tasks.
  const workOn = useUnsentWork();

  function body() {
    if (user.isLoading) return <PageSpinner />;
    if (user.error) return <LoadFailed error={user.error} onRetry={user.reload} />;
    return <DailyTasks tabs={tabsOf(user.data?.position_code)} workOn={workOn} />;
  }
  return (
    <BarFrame title="Danh sách công việc" guide={GUIDE_CHECK_LIST}>
      {body()}
    </BarFrame>
  );
}
