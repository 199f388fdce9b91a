import { Colors } from '@/config/theme/Colors';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import { errorLocation } from '@/data/location/errorLocation';
import { messageOf } from '@/data/ServiceError';
import { LocationFailure } from '@/platform/LocationFailure';
import { actions } from '@/store/actions';
import type { AlertButton, AlertPayload } from '@/store/app/AlertPayload';
import { nextJob } from '@/store/app/nextJob';
import { useAppDispatch } from '@/store/hooks';

interface Message {
  title?: string;
  message: string;
  /** The one button's text. */
  button?: string;
  onClose?: () => void;
}

export interface FailureWords extends Omit<Message, 'message'> {
  fallback?: string;
}

interface Question {
  title?: string;
  message: string;
  yes?: string;
  no?: string;
  /** The answer that stands out. */
  suggests?: 'yes' | 'no';
  onYes: () => void;
  onNo?: () => void;
}

interface Choice {
  title: string;
  choices: readonly { text: string; onPress: () => void }[];
}

async function whileBusy<Result>(
  dispatch: ReturnType<typeof useAppDispatch>,
  job: Promise<Result>,
): Promise<Result> {
  const id = nextJob();
  dispatch(actions.beginBusy({ id }));
  try {
    return await job;
  } finally {
    dispatch(actions.endBusy({ id }));
  }
}

/** What a screen says through the overlays that lie above the whole app. */
export function useOverlay() {
  const dispatch = useAppDispatch();
  const show = (error: AlertPayload) => dispatch(actions.appSetProps({ showLoading: true, error }));
  const close = () => dispatch(actions.appSetProps({ showLoading: false, error: null }));

  const answer = (text: string, next?: () => void): AlertButton => ({
    text,
    onPress: () => {
      close();
      next?.();
    },
  });

  const tell = ({ title, message, button = 'Đóng', onClose }: Message) =>
    show({ title, message, buttons: [answer(button, onClose)] });

  return {
    /** Dims the app while this runs, however it ends, and however many jobs run at once. */
    busy: <Result>(job: Promise<Result>) => whileBusy(dispatch, job),

    /** A message with one button. */
    tell,

    /**
     * The one way to say why something failed. It says nothing when the dialog of an ended session already does;
     * `fallback` is for a failure that came without a reason.
     */
    tellFailure: (error: unknown, { fallback, ...more }: FailureWords = {}) => {
      if (isAlreadyShown(error)) return;
      const reason =
        error instanceof LocationFailure ? errorLocation(error) : { message: messageOf(error, fallback) };
      tell({ ...reason, ...more });
    },

    /** A question with two answers. */
    ask: ({ title, message, yes = 'Đồng ý', no = 'Huỷ', suggests = 'yes', onYes, onNo }: Question) => {
      const agree = answer(yes, onYes);
      const refuse = { ...answer(no, onNo), isBack: true };
      const [other, suggested] = suggests === 'yes' ? [refuse, agree] : [agree, refuse];
      show({ title, message, buttons: [{ ...other, color: Colors.warm_grey }, suggested] });
    },

    /** Several things to choose from. The last button, and the phone's own, choose none of them. */
    choose: ({ title, choices }: Choice) => {
      const none = { ...answer('Đóng'), color: Colors.warm_grey, isBack: true };
      show({
        title,
        message: null,
        buttons: [...choices.map(({ text, onPress }) => answer(text, onPress)), none],
      });
    },

    /** A short notice that something went well. */
    notice: (message: string) =>
      dispatch(actions.appSetProps({ toast: { message, color: Colors.toast.success } })),

    close,
  };
}
