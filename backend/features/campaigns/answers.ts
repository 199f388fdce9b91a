import { STORE_TASK } from '../../../src/config/campaignStatus';
import { defineFeature } from '../../defineFeature';
import { pageFrom1, record, records, Refusal } from '../../replies';
import type { Employee } from '../../world/employees';
import { campaignsOf, type Campaign, type StoreTask } from './createCampaigns';
import { dailyTasksOf } from './createDailyTasks';

interface Search {
  page?: string;
  limit?: string;
  store_task_status?: string;
  name?: string;
}

interface DaySearch {
  page?: string;
  limit?: string;
  date: string;
  assign_role?: string;
}

/** The tasks of the store itself, in the list of its manager. */
const STORE_ROLE = '3';

const withTotal = (rows: readonly unknown[], { page, limit }: { page?: string; limit?: string }) => {
  const answer = records(pageFrom1(rows, page, limit));
  return { ...answer, data: { ...answer.data, pagination: { next: null, total_records: rows.length } } };
};

/** The services behind the tiles "Store Campaign" and "Check List". */
export default defineFeature((world) => {
  const campaigns = campaignsOf(world);
  const daily = dailyTasksOf(world);

  const tasksFor = ({ tasks }: Campaign, { stores }: Employee) =>
    tasks.filter(({ store }) => stores.includes(store));

  function recordOf(
    { store, images, status, mayBeCorrected, ...task }: StoreTask,
    { name, from, to }: Campaign,
  ) {
    return {
      ...task,
      campaign_name: name,
      from,
      to,
      store_code: store.code,
      store_name: store.name,
      store_task_status: status,
      store_task_images: images,
      can_complete: Number(status === STORE_TASK.OPEN || mayBeCorrected === true),
    };
  }

  function tasksOf({ date, assign_role }: DaySearch, employee: Employee) {
    const [store] = employee.stores;
    if (employee.role === 'areaManager') return daily.ofAreaManager(date, employee);
    if (!store) return [];
    const isManagers = employee.role === 'storeManager' && assign_role !== STORE_ROLE;
    return daily.ofStore(date, store, isManagers ? 'manager' : 'store');
  }

  return {
    rest: {
      'GET /campain/campaigns'(search: Search, { employee }) {
        const status = Number(search.store_task_status);
        const name = (search.name ?? '').trim().toLowerCase();
        const found = campaigns.filter(
          (campaign) =>
            campaign.name.toLowerCase().includes(name) &&
            tasksFor(campaign, employee).some((task) => task.status === status),
        );
        const rows = found
          .sort((a, b) => a.to.localeCompare(b.to))
          .map(({ tasks: _, ...campaign }) => ({
            ...campaign,
            store_tasks: tasksFor(
              campaigns.find(({ uid }) => uid === campaign.uid)!,
              employee,
            ).map(({ uid, status: done }) => ({ uid, status: done })),
          }));
        return withTotal(rows, search);
      },
      'GET /campain/campaigns/:uid/store-tasks'({ uid }: { uid: string }, { employee }) {
        const campaign = campaigns.find((each) => each.uid === uid);
        if (!campaign) throw new Refusal('Không tìm thấy chương trình');
        return records(tasksFor(campaign, employee).map((task) => recordOf(task, campaign)));
      },
      'PATCH /campain/store-tasks/:uid/complete'(
        { uid, image_urls }: { uid: string; image_urls?: string[] },
        { employee },
      ) {
        const campaign = campaigns.find(({ tasks }) => tasks.some((task) => task.uid === uid));
        const task = campaign && tasksFor(campaign, employee).find((each) => each.uid === uid);
        if (!task) throw new Refusal('Không tìm thấy công việc này');
        if (task.status === STORE_TASK.COMPLETED && !task.mayBeCorrected)
          throw new Refusal('Công việc này đã hoàn thành');
        if (task.status === STORE_TASK.OVERDUE) throw new Refusal('Công việc này đã quá hạn');
        if (!image_urls?.length) throw new Refusal('Vui lòng gửi kèm ít nhất một hình');
        if (image_urls.length > 5) throw new Refusal('Mỗi công việc chỉ nhận 5 hình');
        Object.assign(task, { images: image_urls, status: STORE_TASK.COMPLETED, mayBeCorrected: false });
        return record(recordOf(task, campaign));
      },

      'GET /checklist/store-tasks': (search: DaySearch, { employee }) =>
        withTotal(
          // What is still open comes first.
          [...tasksOf(search, employee)].sort(
            (a, b) => Number(Boolean(a.completed_at)) - Number(Boolean(b.completed_at)),
          ),
          search,
        ),
      'GET /checklist/store-tasks/count-completed': (search: DaySearch, { employee }) =>
        record({ count: tasksOf(search, employee).filter(({ completed_at }) => completed_at).length }),
      'GET /checklist/store-tasks/statistics'({ date }: { date: string }, { employee }) {
        if (employee.role !== 'areaManager') throw new Refusal('Chỉ quản lý khu vực xem được thống kê', 403);
        return records(
          date > daily.today()
            ? []
            : employee.stores.map((store) => {
                const [managers, staff] = [
                  daily.ofStore(date, store, 'manager'),
                  daily.ofStore(date, store, 'store'),
                ];
                const done = (tasks: typeof staff) => tasks.filter(({ completed_at }) => completed_at).length;
                return {
                  store_code: store.code,
                  completed_store_manager_tasks: done(managers),
                  total_store_manager_tasks: managers.length,
                  completed_pharmacist_tasks: done(staff),
                  total_pharmacist_tasks: staff.length,
                };
              }),
        );
      },
      'PATCH /checklist/store-tasks/:uid/complete'(
        { uid, images = [], note = null }: { uid: string; images?: string[]; note?: string | null },
        { employee },
      ) {
        const task = daily.find(uid);
        const isOwn =
          uid.startsWith(`${employee.employee_id}-`) ||
          employee.stores.some(({ code }) => uid.startsWith(`${code}-`));
        if (!task || !isOwn) throw new Refusal('Không tìm thấy công việc này');
        if (task.completed_at) throw new Refusal('Công việc này đã có người hoàn thành');
        if (task.is_required_image && images.length === 0) throw new Refusal('Công việc này cần có hình ảnh');
        Object.assign(task, { images, note, completed_at: world.now().format() });
        return record(task);
      },
    },
  };
});
