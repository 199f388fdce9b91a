import { BarFrame } from '@/components/frame/BarFrame';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { PagedList } from '@/components/lists/PagedList';
import { STORE_TASK } from '@/config/campaignStatus';
import { useRestQuery } from '@/data/rest/useRestQuery';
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
  /** Shows the list behind as it is now. */
  onCompleted?: () => void;
}

/** What the stores have to photograph for one campaign. */
export function DetailCampainScreen() {
  const { uid, onCompleted } = useRoute<'DETAIL_CAMPAIN_SCREEN'>().params;
  const employeeId = useAppSelector(({ user }) => user.employee_id);
  const tasks = useRestQuery(DetailCampainApi, { uid });
  const workOn = useUnsentWork({ onUploaded: () => void systemAlert('Đã tải ảnh thành công') });

  const upload = (photo: UploadFile, { store_code }: CampaignStoreTask) =>
    uploadAs(
      'campain',
      { ...photo, type: 'image/PNG' },
      (time) => `${store_code}_${employeeId}_${time.format('DD-MM-YYYY-HH:mm:ss')}.png`,
    );

  function takeOver(completed: CampaignStoreTask, store_task_images: readonly string[]) {
    const changes = { store_task_images, store_task_status: STORE_TASK.COMPLETED, can_complete: 0 };
    tasks.takeOver((tasks.data ?? []).map((task) => (task === completed ? { ...task, ...changes } : task)));
    onCompleted?.();
  }

  return (
    <BarFrame title="Chi tiết Campaign">
      <PagedList
        source={listOfQuery(tasks, tasks.data, (task) => task.uid)}
        emptyText="Không có dữ liệu"
        renderItem={(task, index) => (
          <CampaignTaskCard
            task={task}
            position={index + 1}
            work={workOn(task.uid, (photo) => upload(photo, task), task.store_task_images ?? [])}
            complete={(images) => completeStoreTask(uid, task.uid, images)}
            onCompleted={(images) => takeOver(task, images)}
            onFailed={tasks.reload}
          />
        )}
      />
    </BarFrame>
  );
}
