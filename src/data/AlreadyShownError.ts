import { ExpectedFailure } from '@/platform/ExpectedFailure';

export const ALREADY_SHOWN = {
  401: 'Phiên làm việc hết hạn',
  403: 'Bạn không có quyền thực hiện chức năng này',
} as const;

/** The session ended or a permission is missing, and the dialog that says so is already up. */
export class AlreadyShownError extends ExpectedFailure {
  constructor(readonly status: 401 | 403) {
    super(ALREADY_SHOWN[status]);
    this.name = 'AlreadyShownError';
  }
}

export const isAlreadyShown = (error: unknown): error is AlreadyShownError =>
  error instanceof AlreadyShownError;

export const isAuthStatus = (status: number | undefined): status is 401 | 403 =>
  status === 401 || status === 403;
