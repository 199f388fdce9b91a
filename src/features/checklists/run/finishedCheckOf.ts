import type { CheckDraft } from '@/store/checklists/QaqcRunState';
import type { FinishedCheck } from '@/store/checklists/FinishedCheck';

import type { CheckKind } from '../CheckKind';

type Said = Pick<CheckDraft, 'dataCache' | 'racksCache' | 'description' | 'cacheStore' | 'cacheCheck'>;

/** What the service is told of a check, if it has been begun there. */
export const finishedCheckOf = (
  { marks, racks }: CheckKind,
  { dataCache, racksCache, description, cacheStore, cacheCheck }: Said,
): FinishedCheck | null =>
  cacheStore === null || cacheCheck === null
    ? null
    : {
        store: cacheStore,
        check_id: cacheCheck,
        ...marks.answersOf(dataCache),
        racks:
          racks === 'sent'
            ? racksCache.map(({ db_id }) => ({ item_id: db_id, description: '', status: 'Yes' }))
            : [],
        description,
      };
