import { Colors } from './theme/Colors';

/** How far a list of material for a store is, and each of its lines. */
export const STATUS_POSM_TRACKING = { New: 1, InProgress: 2, Completed: 3, Canceled: 4 } as const;

const colors = new Map<number | null | undefined, string>([
  [STATUS_POSM_TRACKING.New, Colors.blueLight],
  [STATUS_POSM_TRACKING.InProgress, Colors.orange_238_125_48],
  [STATUS_POSM_TRACKING.Completed, Colors.green],
]);

export const checkListColorOf = (status_id?: number | null) =>
  colors.get(status_id) ?? Colors.pink_235_47_150;

/** Whether nothing more can be done with a line. */
export const isClosedLine = ({ status_id }: { status_id?: number | null }) =>
  status_id === STATUS_POSM_TRACKING.Completed || status_id === STATUS_POSM_TRACKING.Canceled;
