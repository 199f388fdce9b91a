import { MovedOnError } from '@/data/once/MovedOnError';
import { useOverlay, type FailureWords } from '@/navigation/useOverlay';
import { useSubmit } from '@/navigation/useSubmit';

interface Submission<Seen, Sent> {
  /** Sends it for the record as it was seen, and rejects with a `MovedOnError` where that is no longer so. */
  send: (seen: Seen) => Promise<Sent> | undefined;
  onSent: (sent: Sent) => void;
  /** What may be sent for the record as it is now; without it there is nothing to ask. */
  next?: (now: Seen) => Seen | undefined;
  question: (next: Seen) => string;
  yes: string;
  no: string;
  failure?: FailureWords;
}

/**
 * Submits what is about a record as the employee saw it. Where others have changed that since, it says what they have
 * done, and goes on only after a yes to that.
 */
export function useSubmitSeen<Seen, Sent>(submission: Submission<Seen, Sent>) {
  const { send, onSent, next, question, yes, no, failure } = submission;
  const { ask, tell } = useOverlay();
  const submit = useSubmit();

  const asked = ({ message, now }: MovedOnError<Seen>) => {
    const rest = next ? next(now) : now;
    if (rest === undefined) return tell({ message, button: failure?.button });
    ask({
      message: `${message}\n${question(rest)}`,
      yes,
      no,
      suggests: 'no',
      onYes: () => submitSeen(rest),
    });
  };
  const submitSeen = (seen: Seen) =>
    void submit({
      send: () =>
        send(seen)?.catch((error: unknown) => {
          if (error instanceof MovedOnError) return error as MovedOnError<Seen>;
          throw error;
        }),
      onSent: (answer) => (answer instanceof MovedOnError ? asked(answer) : onSent(answer)),
      failure,
    });
  return submitSeen;
}
