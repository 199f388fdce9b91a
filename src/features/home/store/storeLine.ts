import { joinKnown } from '@/components/utils/joinKnown';
import { storePlace } from '@/components/stores/StoreListItem';
import type { StoreRecord } from '@/store/user/Employee';

/** The employee's store in one line. */
export const storeLine = (store: StoreRecord | null) =>
  store ? joinKnown([store.code, storePlace(store)]) : 'Không có cửa hàng trong khu vực';
