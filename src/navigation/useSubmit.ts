import { useRef } from 'react';

import { inSession } from '@/data/authFailure';
import { MovedOnError } from '@/data/once/MovedOnError';

import { showFaults } from './showFaults';
import { useOverlay, type FailureWords } from './useOverlay';
import { useWhenOnTop } from './useWhenOnTop';

export interface Submission<Answer> {
  /** Sends what was typed; nothing, while something is still missing. */
  send: () => Promise<Answer> | undefined;
  /** Said when it has worked. */
  notice?: string;
  /** Closes the form, or goes on from it. It waits until the form's screen is on top. */
  onSent?: (answer: Answer) => void;
  /** The form stays as it is, and why has been said; show the record as it is now. */
  onFailed?: (error: unknown) => void;
  /** What is special about the message of a failure. */
  failure?: FailureWords;
}

/**
 * Sends a form, once however often its button is tapped. It stays open meanwhile, under the overlay, and nothing
 * of it is lost when the sending fails.
 */
export function useSubmit() {
  const { busy, notice: say, tellFailure } = useOverlay();
  const whenOnTop = useWhenOnTop();
  const isSending = useRef(false);

  return async function submit<Answer>({ send, notice, onSent, onFailed, failure }: Submission<Answer>) {
    if (isSending.current) return;
    const sending = send();
    if (!sending) return showFaults();
    isSending.current = true;
    try {
      // Whoever signs in meanwhile hears nothing of it.
      const answer = await busy(inSession(sending));
      if (notice) say(notice);
      // A form that is covered has been sent all the same: no tap sends it again before it closes.
      whenOnTop(() => {
        isSending.current = false;
        onSent?.(answer);
      });
    } catch (error) {
      isSending.current = false;
      tellFailure(error, failure);
      onFailed?.(error);
      // The fields say what has changed in them.
      if (error instanceof MovedOnError) showFaults();
    }
  };
}
