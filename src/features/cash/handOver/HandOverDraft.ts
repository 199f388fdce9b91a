import type { FormPhoto } from '@/components/media/FormPhoto';
import type { CashDriver, CashPartner } from '@/store/cash/CashCollection';

/** Who takes the money, and the photos of it, as far as this is known. */
export interface HandOverDraft {
  partner: CashPartner | null;
  /** Counts only for the partner whose driver it is. */
  driver: CashDriver | null;
  photos: readonly FormPhoto[];
}

export const noHandOver: HandOverDraft = { partner: null, driver: null, photos: [] };
