/*
 * Lists one day's tasks for one role and shows how many are completed. Rows and total come from
 * the paged list, the completed figure from a call of its own, and both take the same question. A
 * completion comes back through show, which updates the row and then loads both again.
 */
import { StyleSheet, View } from 'react-native';

import { PagedList } from '@/components/lists/PagedList';
import { usePagedList } from '@/components/lists/usePagedList';
import { Text } from '@/components/Text';
import { useOnChange } from '@/components/utils/useOnChange';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';
import { useCallQuery } from '@/data/useCallQuery';

import type { TaskWork } from '../photoTask/useUnsentWork';
import {
  completeDailyTask,
  CountCompleteApi,
  ListCheckListApi,
  type ChecklistQuestion,
  type ChecklistTask,
} from './checklistApi';
import { DailyTaskCard } from './DailyTaskCard';

interface Props {
  question: ChecklistQuestion;
  workOn: (task: ChecklistTask) => TaskWork;
  isOpen: (task: ChecklistTask) => boolean;
  onToggle: (task: ChecklistTask) => void;
}

export function DailyTaskList({ question, workOn, isOpen, onToggle }: Props) {
  const tasks = usePagedList<ChecklistTask, ChecklistQuestion, number>({
    loadPage: ListCheckListApi,
    variables: question,
  });
  const completed = useCallQuery(CountCompleteApi, question);

  // List and count are separate calls, so whatever renews one has to renew the other; otherwise
  // two finished rows could stand under 'Hoàn thành 1/3'.
  const refresh = () => {
    tasks.refresh();
    completed.reload();
  };
  const retry = () => {
    tasks.retry();
    completed.reload();
  };
  // Nobody needs what was photographed for a task that turns out to be completed, by whomever.
  useOnChange(tasks.rows, (rows) =>
    rows.filter(({ completed_at }) => completed_at).forEach((task) => workOn(task).forget()),
  );

  // The row is replaced before the refresh, so it looks completed even if that refresh fails.
  // Without a task to put in, the refresh has to bring the news.
  function show(now?: ChecklistTask) {
    if (now) tasks.changeRow(now.id, now);
    refresh();
  }

  // The count is left out while its call has no data or has failed, and also when the total is
  // missing or 0.
  return (
    <>
      {tasks.beside && completed.data && !completed.error ? (
        <Text color={Colors.dark} style={styles.count}>
          Hoàn thành {completed.data.count}/{tasks.beside}
        </Text>
      ) : null}
      <PagedList
        source={{ ...tasks, refresh, renew: refresh, retry }}
        empty={<View />}
        renderItem={(task) => {
          const work = workOn(task);
          return (
            <DailyTaskCard
              task={task}
              isOpen={isOpen(task)}
              onToggle={() => onToggle(task)}
              work={work}
              complete={(images) =>
                completeDailyTask(task, question, { images, note: work.note }, { tell: show })
              }
            />
          );
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({ count: { paddingHorizontal: pageInset, paddingVertical: 4 } });
