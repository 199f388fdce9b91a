/*
 * Talks to the HR service through the portal client: two paged lists and one attendance record by
 * its uid. All three go through restResult with the same check, saysCode200, so callers meet one
 * kind of outcome.
 */
import { portalClient } from '@/data/rest/clients';
import { restResult, saysCode200 } from '@/data/rest/restResult';

/** A planned shift, with times of day as "HH:mm:ss". */
export interface WorkingShiftRecord {
  id?: number;
  working_date?: string;
  store_name?: string;
  shift_name?: string;
  shift_start_time?: string;
  shift_end_time?: string;
}

interface AttendanceRecord extends WorkingShiftRecord {
  uid: string;
  status?: number;
  /** Seconds. */
  total_working_time?: number;
}

export interface AttendanceDetail extends AttendanceRecord {
  storeUserWorkingConfirmation?: { description?: string } | null;
  confirmed_reason?: string | null;
  /** Its starts (type 1) and ends. */
  attendances?: { type?: number; created_at?: string }[] | null;
}

const PATH = '/hris-svc/api/v1';

/**
 * Takes the list's name first and returns the loader that a paged list calls for each page. For
 * 'attendances', page 2 and limit 20, it asks `/hris-svc/api/v1/attendances` for page 2, the
 * highest ids first.
 */
const listOf =
  <Row>(name: string) =>
  ({ page, limit }: { page: number; limit: number }) =>
    restResult<Row>(
      portalClient.get({
        query: `${PATH}/${name}`,
        variables: { page, limit, sort_by: 'id', sort_order: 'desc', lang: 'vi' },
      }),
      saysCode200,
    );

export const WorkingShiftsApi = listOf<WorkingShiftRecord>('working-shifts');
export const AttendancesApi = listOf<AttendanceRecord>('attendances');

export async function DetailAttendanceApi(uid: string) {
  // Encoded so that a uid holding a slash or a question mark stays one segment of the path.
  const call = portalClient.get({ query: `${PATH}/attendances/${encodeURIComponent(uid)}` });
  return (await restResult<AttendanceDetail>(call, saysCode200)).record;
}
