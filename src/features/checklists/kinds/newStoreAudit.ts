import { GUIDE_AUDIT_NSO } from '@/features/help/shared/guides/GUIDE_AUDIT_NSO';
import { actions } from '@/store/actions';

import type { CheckKind } from '../CheckKind';
import { scores } from '../scores/scores';

/** How well a store was made ready to open. Its history also lists checks that have not ended. */
export const newStoreAudit: CheckKind = {
  title: 'Audit NSO',
  guide: GUIDE_AUDIT_NSO,
  slice: 'auditNSO',
  marks: scores,
  storeSearch: 'chooser',
  searchHint: 'Nhập mã NSO cần tìm',
  rowsAPage: 10,
  opens: {
    run: () => actions.navChangeScreen({ screenName: 'AUDIT_NSO_HISTORY_SURVERY_SCREEN' }),
    detail: (check) => actions.navChangeScreen({ screenName: 'AUDIT_NSO_HISTORY_DETAILT_SCREEN', ...check }),
  },
};
