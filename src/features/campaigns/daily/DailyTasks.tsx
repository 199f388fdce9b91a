/*
 * Puts a calendar and a row of tabs above either the day's task list or the store statistics.
 * Date, tab and unfolded cards are held here, while unsent photos and notes come from the caller
 * through workOn, so switching the day or the tab does not drop them.
 */
import dayjs from 'dayjs';
import { useState } from 'react';

import { HorizontalCalendar } from '@/components/dates/HorizontalCalendar';
import { ChoiceChips } from '@/components/filters/ChoiceChips';
import { ElevatedView } from '@/components/frame/ElevatedView';
import type { UploadFile } from '@/platform/UploadFile';
import { useToday } from '@/platform/useToday';
import { useAppSelector } from '@/store/hooks';

import { uploadAs } from '../photoTask/uploadAs';
import type { useUnsentWork } from '../photoTask/useUnsentWork';
import { ChecklistStatistics } from './ChecklistStatistics';
import { STATISTICS, type ChecklistTab } from './checklistTabs';
import { DailyTaskList } from './DailyTaskList';

/**
 * The tuple type demands at least one tab, so tabs[0] exists as the first choice.
 */
interface Props {
  tabs: readonly [ChecklistTab, ...ChecklistTab[]];
  workOn: ReturnType<typeof useUnsentWork>;
}

/** The tasks of one day. What was photographed for them and not sent yet stays, whatever day is looked at. */
export function DailyTasks({ tabs, workOn }: Props) {
  const today = useToday();
  /** Until a day is chosen, or a task of it opened, the list follows the calendar. */
  const [chosenDate, setChosenDate] = useState<string | null>(null);
  const date = chosenDate ?? today;
  const [tab, setTab] = useState(tabs[0]);
  // The ids are kept across days and tabs, so a card is still unfolded when its day is shown
  // again.
  const [openIds, setOpenIds] = useState<readonly number[]>([]);
  const { store, employee_id } = useAppSelector(({ user }) => user);

  // Missing parts are dropped together with their dash: HCM001 and 10001 at 10:00:00 on 4 March
  // 2026 give HCM001-10001-04032026100000.png, and without a store code the name starts with
  // 10001.
  const upload = (photo: UploadFile) =>
    uploadAs('checklist', photo, (time) =>
      [store?.code, employee_id, `${time.format('DDMMYYYYHHmmss')}.png`].filter(Boolean).join('-'),
    );
  // Fixing the date in view keeps the task on the screen when midnight passes; folding a card
  // fixes it too.
  function toggle(id: number) {
    setChosenDate(date);
    setOpenIds((ids) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]));
  }

  return (
    <>
      <ElevatedView elevation={3}>
        <HorizontalCalendar
          currentDate={dayjs(date)}
          onSelectDate={(day) => setChosenDate(day.format('YYYY-MM-DD'))}
        />
      </ElevatedView>
      <ChoiceChips
        isLine
        allText={null}
        options={tabs}
        keyOf={({ value }) => value}
        labelOf={({ name }) => name}
        value={tab}
        onChange={setTab}
      />
      {tab.value === STATISTICS ? (
        <ChecklistStatistics date={date} />
      ) : (
        <DailyTaskList
          question={{ date, assign_role: tab.assign_role ?? null }}
          workOn={(task) => workOn(String(task.id), upload)}
          isOpen={({ id }) => openIds.includes(id)}
          onToggle={({ id }) => toggle(id)}
        />
      )}
    </>
  );
}
