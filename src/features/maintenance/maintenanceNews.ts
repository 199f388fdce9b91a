import { newsOf } from '@/data/once/newsOf';

import type { MaintenanceTicket } from './MaintenanceTicket';

/** How lists, details and steps hear of what has become of a maintenance ticket. */
export const maintenanceNews = newsOf<MaintenanceTicket>();
