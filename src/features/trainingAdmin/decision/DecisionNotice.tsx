import { ResultNoticeDialog } from '@/components/dialogs/ResultNoticeDialog';

export interface Outcome {
  /** Said when it has worked. */
  message: string;
  /** How many registrations the decision was for, and for how many of them it was still in time. */
  asked: number;
  done: number;
}

function textOf({ message, asked, done }: Outcome) {
  if (done === asked) return message;
  if (done > 0) return `${message}. ${asked - done} đăng ký khác không còn chờ duyệt.`;
  return asked === 1 ? 'Đăng ký này không còn chờ duyệt.' : 'Các đăng ký này không còn chờ duyệt.';
}

/** Says what has become of a decision: a colleague may have been faster. */
export const DecisionNotice = ({ outcome, onClose }: { outcome: Outcome; onClose: () => void }) => (
  <ResultNoticeDialog message={textOf(outcome)} isFailure={outcome.done === 0} onPressClose={onClose} />
);
