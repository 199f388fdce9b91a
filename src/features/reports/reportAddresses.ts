import { backOfficeInUse } from '@/config/settings';

export const embeddedReport = (db_id: number) =>
  `${backOfficeInUse()}/bi/viewEmbedBiReports/${db_id}?mode=focus`;

export const employeeKpi = () => `${backOfficeInUse()}/employeeKpi/view`;

export const storeSales = (db_id: number) =>
  `${backOfficeInUse()}/store/storeSales/${db_id}/chart?mode=focus`;
