import { APIConstants, ROOT_LINK } from '@/config/settings';
import type { Category } from '@/store/user/ticketFilter';

/** Whether requests of this category have to name a transfer. Test back ends give it another number. */
export const namesTransfer = (category: Category | null) =>
  category?.db_id === (ROOT_LINK.API_URL === APIConstants.API_TEST_URL ? 9 : 11);
