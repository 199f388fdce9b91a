import { checkRuns, type CheckSlice } from '@/store/checklists/checkRuns';

import { asmQaqcService } from './asmQaqcService';
import { aspQaqcService } from './aspQaqcService';
import { auditNSOService } from './auditNSOService';
import { auditQaqcService } from './auditQaqcService';
import { nsoQaqcService } from './nsoQaqcService';
import { qaqcService } from './qaqcService';
import { runWorkers, type ChecklistService } from './runWorkers';

const services: Record<CheckSlice, ChecklistService> = {
  qaqc: qaqcService,
  auditQaqc: auditQaqcService,
  asmQaqc: asmQaqcService,
  aspQaqc: aspQaqcService,
  auditNSO: auditNSOService,
  nsoQaqc: nsoQaqcService,
};

export const checkWorkers = Object.entries(services).flatMap(([slice, service]) =>
  runWorkers(checkRuns[slice as CheckSlice]().common, service),
);
