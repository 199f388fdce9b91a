import type { CheckSlice } from '@/store/checklists/checkRuns';

import { areaManagerCheckService } from './areaManagerCheckService';
import type { CheckService } from './CheckService';
import { financeAuditService } from './financeAuditService';
import { newStoreAuditService } from './newStoreAuditService';
import { newStoreTasksService } from './newStoreTasksService';
import { pharmacistCheckService } from './pharmacistCheckService';
import { storeCheckService } from './storeCheckService';

const services: Record<CheckSlice, () => CheckService> = {
  qaqc: () => storeCheckService,
  auditQaqc: () => financeAuditService,
  asmQaqc: () => areaManagerCheckService,
  aspQaqc: () => pharmacistCheckService,
  auditNSO: () => newStoreAuditService,
  nsoQaqc: () => newStoreTasksService,
};

/** Ask for it when it is needed: only then its documents are read, so that the app's start doesn't pay for them. */
export const checkServiceOf = (slice: CheckSlice) => services[slice]();
