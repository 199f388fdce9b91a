import type { FaqItem } from './FaqItem';
import { account } from './topics/account';
import { cash } from './topics/cash';
import { checklists } from './topics/checklists';
import { deliveries } from './topics/deliveries';
import { earnings } from './topics/earnings';
import { gifts } from './topics/gifts';
import { home } from './topics/home';
import { leave } from './topics/leave';
import { notifications } from './topics/notifications';
import { posm } from './topics/posm';
import { prescriptions } from './topics/prescriptions';
import { priceSurveys } from './topics/priceSurveys';
import { products } from './topics/products';
import { reports } from './topics/reports';
import { refunds } from './topics/refunds';
import { requests } from './topics/requests';
import { scanning } from './topics/scanning';
import { shifts } from './topics/shifts';
import { sites } from './topics/sites';
import { siteSelection } from './topics/siteSelection';
import { slips } from './topics/slips';
import { stockLocations } from './topics/stockLocations';
import { store } from './topics/store';
import { storeAudit } from './topics/storeAudit';
import { storeDay } from './topics/storeDay';
import { totes } from './topics/totes';
import { trainingApproval } from './topics/trainingApproval';
import { trainingAttendance } from './topics/trainingAttendance';
import { trainingProgramme } from './topics/trainingProgramme';
import { transfers } from './topics/transfers';
import { visits } from './topics/visits';

/** What employees ask most, by topic. */
export const FAQ_QUESTIONS: readonly FaqItem[] = [
  account,
  store,
  home,
  shifts,
  earnings,
  leave,
  visits,
  checklists,
  storeDay,
  requests,
  prescriptions,
  products,
  priceSurveys,
  transfers,
  totes,
  deliveries,
  slips,
  stockLocations,
  storeAudit,
  posm,
  reports,
  trainingProgramme,
  trainingAttendance,
  trainingApproval,
  gifts,
  refunds,
  cash,
  sites,
  siteSelection,
  scanning,
  notifications,
];
