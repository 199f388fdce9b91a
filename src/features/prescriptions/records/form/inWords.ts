import { isAlreadyShown } from '@/data/AlreadyShownError';
import { ServiceError } from '@/data/ServiceError';

/** For `catch`: says in the form's own words that something failed, unless a dialog says so already. */
export const inWords = (message: string) => (error: unknown) => {
  throw isAlreadyShown(error) ? error : new ServiceError(message);
};
