import dayjs from 'dayjs';

import { changeOnce, type Change } from '@/data/once/changeOnce';
import { findListed } from '@/data/once/findListed';
import { isSame } from '@/data/once/isSame';
import type { Place } from '@/data/once/newestFirst';
import { saysDone } from '@/data/once/saysDone';
import { checklistClient } from '@/data/rest/clients';
import { countedPage, recordOf, recordsOf } from '@/data/rest/recordsOf';
import { restResult } from '@/data/rest/restResult';

import { taskMovedOn } from '../photoTask/taskMovedOn';

export interface ChecklistTask {
  id: number;
  uid: string;
  name: string;
  start_time: string;
  end_time: string;
  /** Empty while the task is open. */
  completed_at?: string | null;
  images?: readonly string[] | null;
  note?: string | null;
  /** 1: it can't be completed without a photo. */
  is_required_image?: number | null;
}

interface ChecklistStoreStatistics {
  store_code: string;
  completed_store_manager_tasks: number;
  total_store_manager_tasks: number;
  completed_pharmacist_tasks: number;
  total_pharmacist_tasks: number;
}

/** Whose tasks of which day. */
export interface ChecklistQuestion {
  /** "YYYY-MM-DD" */
  date: string;
  assign_role: number | null;
}

const platform = 'app';

export const ListCheckListApi = (question: ChecklistQuestion & { page: number; limit: number }) =>
  countedPage<ChecklistTask>(
    checklistClient.get({
      query: '/store-tasks',
      variables: { ...question, sort_by: 'status', sort_order: 'asc', lang: 'vi', platform },
    }),
  );

export const CountCompleteApi = (question: ChecklistQuestion) =>
  recordOf<{ count: number }>(
    checklistClient.get({ query: '/store-tasks/count-completed', variables: { ...question, platform } }),
  );

export const StatisticsApi = (day: { date: string }) =>
  recordsOf<ChecklistStoreStatistics>(
    checklistClient.get({ query: '/store-tasks/statistics', variables: day }),
  );

interface Completion {
  images: readonly string[];
  note?: string;
}

const CompleteStoreTaskApi = (uid: string, completion: Completion) =>
  restResult(
    checklistClient.patch({
      query: `/store-tasks/${encodeURIComponent(uid)}/complete`,
      variables: completion,
    }),
    // The status says that it worked, unless the answer itself names an error.
    ({ meta }, status) => (status === 200 || status === 201) && !(Number(meta?.code) >= 400),
  );

async function findTask(id: number, question: ChecklistQuestion) {
  const loadPage = async (place: Place) => (await ListCheckListApi({ ...question, ...place })).records ?? [];
  const [found] = await findListed(loadPage, (task) => task.id, [id]);
  return found;
}

/** Completes a task of one day's list. */
export const completeDailyTask = (
  seen: ChecklistTask,
  question: ChecklistQuestion,
  completion: Completion,
  news: Change<ChecklistTask, ChecklistTask>['news'],
) =>
  changeOnce<ChecklistTask, ChecklistTask>({
    name: `completion of daily task ${seen.uid}`,
    content: completion,
    look: () => findTask(seen.id, question),
    seen,
    watch: ({ completed_at, images, note }) => [completed_at, images, note],
    movedOn: ({ name, completed_at }) => taskMovedOn(name, Boolean(completed_at)),
    isDone: (now) => Boolean(now.completed_at) && isSame(now, completion),
    send: async (now) =>
      saysDone(await CompleteStoreTaskApi(seen.uid, completion)) && {
        ...now,
        ...completion,
        completed_at: dayjs().format(),
      },
    news,
  });
