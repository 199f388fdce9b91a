import { forEachCheck } from '@/store/checklists/checkRuns';

import { runWorkers } from './runWorkers';

export const checkWorkers = Object.values(forEachCheck(runWorkers)).flat();
