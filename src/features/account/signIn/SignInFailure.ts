import { ServiceError } from '@/data/ServiceError';

/** Why somebody could not sign in, in words for them. */
export class SignInFailure extends ServiceError {}
