import { ExpectedFailure } from '@/platform/ExpectedFailure';

/** The employee turned back at the directory's page, which is no failure. */
export class AuthorizationCancelled extends ExpectedFailure {}
