import type { Call } from '../../defineFeature';
import { Refusal } from '../../replies';

/** How the POSM service answers: 1 for success, and its reason where it refuses. */
export const posmReply =
  <Variables extends object>(work: (variables: Variables, call: Call) => unknown) =>
  (variables: Variables, call: Call) => {
    try {
      return { success: 1, data: work(variables, call) ?? null, message: null };
    } catch (error) {
      if (!(error instanceof Refusal) || error.status !== 400) throw error;
      return { success: 0, data: null, message: error.message };
    }
  };

/** The store, if the employee works there. */
export function ownStore(id: string | number | undefined, { employee }: Call) {
  const store = employee.stores.find(({ db_id }) => db_id === Number(id));
  if (!store) throw new Refusal('Bạn không làm việc tại cửa hàng này');
  return store;
}
