import { AlreadyShownError } from './AlreadyShownError';

type Listener = (status: 401 | 403) => void;

let showDialog: Listener = () => {};

/** The store says here how it shows that a session ended or a permission is missing. */
export function onAuthFailure(listener: Listener) {
  showDialog = listener;
}

/** Shows the dialog and gives the failure for the caller, who then has nothing left to show. */
export function authFailure(status: 401 | 403): AlreadyShownError {
  showDialog(status);
  return new AlreadyShownError(status);
}
