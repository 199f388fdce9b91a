import { checkRuns, type CheckSlice } from '@/store/checklists/checkRuns';

import { areaManagerCheckService } from './areaManagerCheckService';
import { financeAuditService } from './financeAuditService';
import { newStoreAuditService } from './newStoreAuditService';
import { newStoreTasksService } from './newStoreTasksService';
import { pharmacistCheckService } from './pharmacistCheckService';
import { storeCheckService } from './storeCheckService';
import { runWorkers, type ChecklistService } from './runWorkers';

const services: Record<CheckSlice, ChecklistService> = {
  qaqc: storeCheckService,
  auditQaqc: financeAuditService,
  asmQaqc: areaManagerCheckService,
  aspQaqc: pharmacistCheckService,
  auditNSO: newStoreAuditService,
  nsoQaqc: newStoreTasksService,
};

export const checkWorkers = Object.entries(services).flatMap(([slice, service]) =>
  runWorkers(checkRuns[slice as CheckSlice]().common, service),
);
