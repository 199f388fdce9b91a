import type { WorkingShiftRecord } from './attendanceCalls';

/** A record's shift in the form in which the shift screens draw it. */
export const plannedShiftOf = (record: WorkingShiftRecord) => ({
  name: record.shift_name,
  start_time: record.shift_start_time,
  end_time: record.shift_end_time,
});
