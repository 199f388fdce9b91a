import { isAlreadyShown } from '@/data/AlreadyShownError';
import { isRefusal } from '@/data/NoAnswerError';
import { ServiceError } from '@/data/ServiceError';

/**
 * For `catch`: says in the form's own words that something failed, or that the service refused it, unless a dialog
 * says so already.
 */
export const inWords =
  (failed: string, refused = failed) =>
  (error: unknown) => {
    throw isAlreadyShown(error) ? error : new ServiceError(isRefusal(error) ? refused : failed);
  };
