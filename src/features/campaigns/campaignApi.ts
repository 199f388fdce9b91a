/*
 * Reads campaigns and their store tasks through the campaign client and completes one task at a
 * time. A completion does not go straight to the patch: completeStoreTask hands changeOnce the
 * task as the employee saw it, a way to look it up again, and the tests that tell a finished task
 * from one that has moved on. What the screen gets back is a whole task, which it can put in place
 * of the old one.
 */
import { STORE_TASK } from '@/config/campaignStatus';
import { agrees } from '@/data/once/agrees';
import { changeOnce, type Change } from '@/data/once/changeOnce';
import { saysDone } from '@/data/once/saysDone';
import { campainClient } from '@/data/rest/clients';
import { countedPage, recordsOf } from '@/data/rest/recordsOf';
import { restResult, saysCode200 } from '@/data/rest/restResult';

import { taskMovedOn } from './photoTask/taskMovedOn';

export interface StoreCampaign {
  uid: string;
  name: string;
  from?: string | null;
  to?: string | null;
  department_name?: string | null;
  section_name?: string | null;
  store_tasks?: readonly { status: number }[] | null;
}

export interface CampaignStoreTask {
  uid: string;
  task_name: string;
  campaign_name: string;
  from?: string | null;
  to?: string | null;
  store_code: string;
  store_name: string;
  store_task_status: number;
  /** How the photos should look. */
  task_image?: string | null;
  store_task_images?: readonly string[] | null;
  /** 1: the employee may change the photos and complete the task. */
  can_complete?: number | null;
}

interface CampaignSearch {
  page: number;
  limit: number;
  store_task_status: number;
  /** A part of the name; nothing for all. */
  name: string | null;
}

export const ListCampainApi = (search: CampaignSearch) =>
  countedPage<StoreCampaign>(
    campainClient.get({
      query: '/campaigns',
      variables: {
        ...search,
        sort_by: 'end_date',
        sort_order: 'asc',
        lang: 'vi',
        include: 'store_tasks',
        is_active: 1,
      },
    }),
  );

export const DetailCampainApi = ({ uid }: { uid: string }) =>
  recordsOf<CampaignStoreTask>(
    campainClient.get({ query: `/campaigns/${encodeURIComponent(uid)}/store-tasks`, variables: { uid } }),
  );

const CompleteTaskApi = (uid: string, image_urls: readonly string[]) =>
  restResult(
    campainClient.patch({
      query: `/store-tasks/${encodeURIComponent(uid)}/complete`,
      variables: { image_urls },
    }),
    saysCode200,
  );

/** Completes a store's task of a campaign with the addresses of its photos, or corrects one that may be corrected. */
export const completeStoreTask = (
  campaign: string,
  seen: CampaignStoreTask,
  images: readonly string[],
  news: Change<CampaignStoreTask, CampaignStoreTask>['news'],
) =>
  changeOnce<CampaignStoreTask, CampaignStoreTask>({
    name: `completion of campaign task ${seen.uid}`,
    content: images,
    // The task is found by loading the campaign's whole list; one that is no longer in it gives
    // undefined.
    look: async () => (await DetailCampainApi({ uid: campaign })).find(({ uid }) => uid === seen.uid),
    seen,
    // Comparing can_complete with 1 makes null, 0 and a missing value count as the same.
    watch: ({ store_task_status, store_task_images, can_complete }) => [
      store_task_status,
      store_task_images,
      can_complete === 1,
    ],
    // A completed task with can_complete 1 may still be corrected, so it has not moved on; with 0
    // or null it has.
    movedOn: ({ task_name, store_task_status, can_complete }) =>
      taskMovedOn(task_name, Number(store_task_status) === STORE_TASK.COMPLETED && can_complete !== 1),
    // The status alone proves nothing for a correction, which starts from a completed task, so the
    // photos have to agree as well.
    isDone: ({ store_task_status, store_task_images }) =>
      Number(store_task_status) === STORE_TASK.COMPLETED && agrees(store_task_images, images),
    // The new state is put together from the latest look and the sent photos, without another
    // load; a reply that saysDone turns down yields no task.
    send: async (now) =>
      saysDone(await CompleteTaskApi(seen.uid, images)) && {
        ...now,
        store_task_status: STORE_TASK.COMPLETED,
        store_task_images: images,
        // Only the service knows whether it may be corrected.
        can_complete: null,
      },
    news,
  });
