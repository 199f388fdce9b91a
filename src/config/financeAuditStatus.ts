import { Colors } from './theme/Colors';

/** How far a region of a finance audit has come, as the service numbers it. */
export const TYPE_STATUS_REGION = { NOT_SUBMITTED: 0, SUBMITTED: 1, ACCEPTED: 2, REJECTED: 3 } as const;

/** Whether a product of a region has to be counted again, as the service numbers it. */
export const TYPE_STATUS_PRODUCT = { NEED_CHECK: 1, CHECKED: 2 } as const;

interface RegionLook {
  label: string;
  color: string;
  icon: 'information-outline' | 'check-circle-outline' | 'close-circle-outline';
}

const regionLooks: Record<number, RegionLook> = {
  [TYPE_STATUS_REGION.NOT_SUBMITTED]: {
    label: 'Chưa gửi',
    color: Colors.warm_grey,
    icon: 'information-outline',
  },
  [TYPE_STATUS_REGION.SUBMITTED]: {
    label: 'Chờ xác nhận',
    color: Colors.orange,
    icon: 'information-outline',
  },
  [TYPE_STATUS_REGION.ACCEPTED]: { label: 'Đã chấp nhận', color: Colors.blue, icon: 'check-circle-outline' },
  [TYPE_STATUS_REGION.REJECTED]: { label: 'Đã từ chối', color: Colors.red, icon: 'close-circle-outline' },
};

/** How screens say and draw it; nothing for a state that the app doesn't know. */
export const lookOfRegion = (status: number | null | undefined) => regionLooks[status ?? -1];
