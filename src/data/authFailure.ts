import { AlreadyShownError } from './AlreadyShownError';

type Listener = (status: 401 | 403) => void;

let showDialog: Listener = () => {};
let session = 0;

/** The store says here how it shows that a session ended or a permission is missing. */
export function onAuthFailure(listener: Listener) {
  showDialog = listener;
}

/** To be noted when a service is asked, and handed over with what it answers. */
export const currentSession = () => session;

export function endSession() {
  session += 1;
}

/**
 * Work belongs to the session that began it. What a service, the phone's position or a camera takes a while to give is
 * waited for in here: once that session has ended, it leads to nothing more, least of all in the next employee's name.
 */
export function inSession<Result>(job: Promise<Result>): Promise<Result> {
  const begunIn = session;
  return job.finally(() => {
    if (begunIn !== session) throw new AlreadyShownError(401);
  });
}

/**
 * Shows the dialog and gives the failure for the caller, who then has nothing left to show.
 * An answer that comes after a sign-out concerns nobody, least of all the next employee.
 */
export function authFailure(status: 401 | 403, askedIn: number): AlreadyShownError {
  if (askedIn === session) showDialog(status);
  return new AlreadyShownError(status);
}
