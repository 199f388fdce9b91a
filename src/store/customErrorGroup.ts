import { createActionGroup, payload } from './kit/createActionGroup';

/** Reports an answer with status 401 or 403; a worker turns it into the session or the permission dialog. */
export const customErrorGroup = createActionGroup('customError', {
  handerError: ['HANDER_ERROR', payload<{ ret: { status?: number } }>],
});
