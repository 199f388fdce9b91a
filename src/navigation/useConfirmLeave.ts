import { useEffect, useEffectEvent } from 'react';

import { useBackPress } from './useBackPress';
import { useOverlay } from './useOverlay';
import { useRoute } from './useRoute';

interface Question {
  routeKey: string;
  ask: () => void;
  losesNothing: boolean;
}

/** The newest first. */
let questions: readonly Question[] = [];

function addQuestion(question: Question) {
  questions = [question, ...questions];
  return () => {
    questions = questions.filter((other) => other !== question);
  };
}

/**
 * Asks before a screen is left while there `isSomethingToLose`, by the phone's way back as by the screen's own button.
 * It may stand anywhere in the screen. A `message` is for those who have more to say than that it will be lost,
 * `losesNothing` for a screen that is merely not to be left by accident.
 */
export function useConfirmLeave(
  isSomethingToLose: boolean,
  message = 'Nội dung chưa lưu sẽ mất. Bạn có chắc chắn muốn thoát?',
  { losesNothing = false, ...answers }: { yes?: string; no?: string; losesNothing?: boolean } = { no: 'Hủy' },
) {
  const { goBack, routeKey } = useRoute();
  const overlay = useOverlay();
  const ask = () => overlay.ask({ title: 'Xác nhận', message, ...answers, onYes: goBack });
  useBackPress(isSomethingToLose ? ask : undefined);

  const askNow = useEffectEvent(ask);
  useEffect(
    () => (isSomethingToLose ? addQuestion({ routeKey, ask: () => askNow(), losesNothing }) : undefined),
    [isSomethingToLose, routeKey, losesNothing],
  );
}

/** Whether something on a screen would be lost with it. */
export const holdsUnsaved = (routeKey: string) =>
  questions.some((question) => question.routeKey === routeKey && !question.losesNothing);

/** What the screen's own way out does: it goes back, or asks first. */
export function useLeave() {
  const { goBack, routeKey } = useRoute();
  return () => (questions.find((question) => question.routeKey === routeKey)?.ask ?? goBack)();
}
