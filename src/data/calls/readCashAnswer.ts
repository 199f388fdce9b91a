import type { CashCollection, CashDriver, CashPartner } from '@/store/cash/CashCollection';
import type { RestAnswer } from '@/store/RestAnswer';

import { isAuthStatus } from '../AlreadyShownError';
import { authFailure, currentSession } from '../authFailure';
import { refusalUnlessBroken } from '../NoAnswerError';
import { answered, reasonOf } from '../rest/restResult';
import { ServiceError } from '../ServiceError';

export type CashAnswer = Pick<RestAnswer, 'status' | 'data' | 'isUnsent'>;

type CashOrder = Pick<CashCollection, 'id' | 'status'>;

/** The courier partner that head office has given to a store, if any. */
export interface Pharmacy {
  partner_id?: number | null;
  partner_name?: string | null;
}

export interface CashBody {
  data?: {
    cashCollection?: CashCollection;
    cashCollections?: CashCollection[];
    partners?: CashPartner[];
    drivers?: CashDriver[];
    /** What the service knows of a store. */
    record?: { pharmacies?: readonly Pharmacy[] | null };
    /** Whom the courier company knows by a code. */
    driverInfo?: { staff_name: string; url: string } | null;
    createBilledOrder?: { order?: CashOrder | null } | null;
    completeOrder?: CashOrder | null;
    markIssuedOrder?: CashOrder | null;
  } | null;
  driver?: CashDriver;
  /** Messages by field, or a list of records with a message. */
  errors?: Record<string, string | { message: string }> | readonly { message: string }[];
  meta?: { message?: string };
}

interface Reading<Result> {
  /** Finds in the body what the service did or holds; without it, the answer is a refusal. */
  pick: (body: CashBody) => Result | null | undefined;
  isDenied?: typeof isAuthStatus;
}

/** All of it. Without anything in it, the service has refused. */
export const pickData = ({ data }: CashBody) => (data && Object.keys(data).length > 0 ? data : null);

/** The service leaves out a list with nothing in it. */
export const pickList =
  <Name extends 'cashCollections' | 'partners'>(name: Name) =>
  ({ data }: CashBody) =>
    data && (data[name] ?? []);

/** Unlike other lists, that of the drivers is refused with empty data, whatever the answer's status. */
export function pickDrivers(body: CashBody) {
  const data = pickData(body);
  return data && (data.drivers ?? []);
}

export const bodyOf = ({ data }: CashAnswer) =>
  typeof data === 'object' && data ? (data as CashBody) : undefined;

/** The cash service has refused; its whole answer says more than the reason. */
export class CashRefusal extends ServiceError {
  constructor(
    reason: string | undefined,
    readonly answer: CashAnswer,
  ) {
    super(reason);
  }
}

export async function readCashAnswer<Result>(
  asked: Promise<CashAnswer>,
  { pick, isDenied = isAuthStatus }: Reading<Result>,
): Promise<Result> {
  const session = currentSession();
  const answer = await answered(asked);
  if (isDenied(answer.status)) throw authFailure(answer.status, session);
  const body = bodyOf(answer);
  const [reason] = Object.values(body?.errors ?? {});
  // A refusal may come with data that have nothing in them. That is no empty list.
  const isRefused = (reason || Number(answer.status) >= 400) && !pickData(body ?? {});
  const result = body && !isRefused && pick(body);
  if (result) return result;
  const text = (typeof reason === 'object' ? reason.message : reason) ?? reasonOf({ meta: body?.meta });
  throw refusalUnlessBroken(new CashRefusal(text, answer), answer.status);
}
