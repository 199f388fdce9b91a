import type { GuideData } from '@/components/frame/GuideData';

import { GUIDE_INVENTORY_APP } from './GUIDE_INVENTORY_APP';

export const GUIDE_INVENTORY_NEW: GuideData = {
  module_name: GUIDE_INVENTORY_APP.module_name,
  des_1: GUIDE_INVENTORY_APP.des_1,
  data: [],
};
