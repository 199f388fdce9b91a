import { BarFrame } from '@/components/frame/BarFrame';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { PagedList } from '@/components/lists/PagedList';
import { useOnChange } from '@/components/utils/useOnChange';
import { STORE_TASK } from '@/config/campaignStatus';
import { isSame } from '@/data/once/isSame';
import { useCallQuery } from '@/data/useCallQuery';
import { GUIDE_STORE_EXECUTION } from '@/features/help/shared/guides/GUIDE_STORE_EXECUTION';
import { useRoute } from '@/navigation/useRoute';
import { systemAlert } from '@/platform/systemAlert';
import type { UploadFile } from '@/platform/UploadFile';
import { useAppSelector } from '@/store/hooks';

import { completeStoreTask, DetailCampainApi, type CampaignStoreTask } from './campaignApi';
import { CampaignTaskCard } from './CampaignTaskCard';
import { uploadAs } from './photoTask/uploadAs';
import { useUnsentWork } from './photoTask/useUnsentWork';

export interface CampaignDetailParams {
  uid: string;
  /** How many tasks the list behind shows as completed. */
  completed?: number;
  /** Shows the list behind as it is now: a task was completed, by whomever, or may have been. */
  onCompleted?: () => void;
}

/** What the stores have to photograph for one campaign. */
export function DetailCampainScreen() {
  const { uid, completed, onCompleted } = useRoute<'DETAIL_CAMPAIN_SCREEN'>().params;
  const employeeId = useAppSelector(({ user }) => user.employee_id);
  const tasks = useCallQuery(DetailCampainApi, { uid });
  const workOn = useUnsentWork({ onUploaded: () => void systemAlert('Đã tải ảnh thành công') });

  const upload = (photo: UploadFile, { store_code }: CampaignStoreTask) =>
    uploadAs(
      'campain',
      { ...photo, type: 'image/PNG' },
      (time) => `${store_code}_${employeeId}_${time.format('DD-MM-YYYY-HH:mm:ss')}.png`,
    );

  const workOf = (task: CampaignStoreTask) =>
    workOn(task.uid, (photo) => upload(photo, task), task.store_task_images ?? []);
  useOnChange(tasks.data !== undefined, () => {
    const done = tasks.data?.filter((task) => Number(task.store_task_status) === STORE_TASK.COMPLETED);
    if (done && completed !== undefined && done.length !== completed) onCompleted?.();
  });
  // A task that turns out to be completed, by whomever, needs no more photos than it has.
  useOnChange(tasks.data, (now) =>
    now?.forEach((task) => {
      const work = workOf(task);
      if (task.can_complete !== 1 || isSame(task.store_task_images, work.photos)) work.forget();
    }),
  );

  function show(now?: CampaignStoreTask) {
    onCompleted?.();
    // The others may have changed too: a load that was under way for them ends here.
    if (now) tasks.takeOver((tasks.data ?? []).map((task) => (task.uid === now.uid ? now : task)));
    else tasks.reload();
  }

  return (
    <BarFrame title="Chi tiết Campaign" guide={GUIDE_STORE_EXECUTION}>
      <PagedList
        source={listOfQuery(tasks, tasks.data, (task) => task.uid)}
        emptyText="Không có dữ liệu"
        renderItem={(task, index) => (
          <CampaignTaskCard
            task={task}
            position={index + 1}
            work={workOf(task)}
            complete={(images) => completeStoreTask(uid, task, images, { tell: show })}
          />
        )}
      />
    </BarFrame>
  );
}
