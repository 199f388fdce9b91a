type Status = 'Yes' | 'No' | 'Disabled';

export interface CheckItem {
  item_id: number;
  description: string;
  status: Status;
  point?: number;
}

/** What the service is told when a check ends. */
export interface FinishedCheck {
  store: number;
  check_id: number;
  questions: readonly CheckItem[];
  racks: readonly CheckItem[];
  description: string;
  /** Criteria that the inspector added. */
  custom_questions?: readonly { question: string; description: string; status: Status }[];
}
