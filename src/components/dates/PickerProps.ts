import type { Dayjs } from 'dayjs';

export interface PickerProps {
  title?: string;
  /** What the choice starts at; now, when there is nothing yet. */
  value?: Dayjs | null;
  /** Called after the question has closed. */
  onPick: (value: Dayjs) => void;
  onClose: () => void;
}
