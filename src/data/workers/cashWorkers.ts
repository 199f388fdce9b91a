import type { SagaIterator } from 'redux-saga';
import { call, put, takeLatest } from 'redux-saga/effects';
import { graphql, type GraphQLTaggedNode } from 'relay-runtime';

import type { cashOrderQuery } from '@/__generated__/cashOrderQuery.graphql';
import { actions, types } from '@/store/actions';
import { nextJob } from '@/store/app/nextJob';
import type { CashCollection, CashDriver, CashPartner, NewCashCollection } from '@/store/cash/CashCollection';
import type { ActionRecord } from '@/store/kit/createSliceKit';

import { isAlreadyShown, isAuthStatus } from '../AlreadyShownError';
import { authFailure } from '../authFailure';
import { cashCollectionApi, type CashListPage } from '../calls/cashCollectionApi';
import { get, textOf } from '../graphql/graphqlFetch';
import { postOperation } from '../graphql/postOperation';
import type { RestAnswer } from '../rest/createRestClient';
import { messageOf, ServiceError } from '../ServiceError';
import { serve } from './serve';

type CashOrder = Pick<CashCollection, 'id' | 'status'>;

interface CashBody {
  data?: {
    cashCollection?: CashCollection;
    cashCollections?: CashCollection[];
    partners?: CashPartner[];
    createBilledOrder?: { order?: CashOrder | null } | null;
    completeOrder?: CashOrder | null;
    markIssuedOrder?: CashOrder | null;
  } | null;
  driver?: CashDriver;
  /** Messages by field, or a list of records with a message. */
  errors?: Record<string, string | { message: string }>;
  meta?: { message?: string };
}

type Answer = Pick<RestAnswer, 'status' | 'data'>;

const bodyOf = ({ data }: Answer) => (typeof data === 'object' && data ? (data as CashBody) : undefined);

function refusalOf(body: CashBody = {}) {
  const [first] = Object.values(body.errors ?? {});
  return new ServiceError((typeof first === 'object' ? first.message : first) ?? body.meta?.message);
}

/** What the service did or found; without it the answer is a refusal. */
function read<Result>(
  answer: Answer,
  pick: (body: CashBody) => Result | null | undefined,
  isDenied: typeof isAuthStatus = isAuthStatus,
): Result {
  if (isDenied(answer.status)) throw authFailure(answer.status);
  const body = bodyOf(answer);
  const result = body && pick(body);
  if (!result) throw refusalOf(body);
  return result;
}

interface Reported {
  onCheckResult?: (answer: never, failure?: unknown) => void;
}

interface Change<Payload extends object, Result> {
  ask: (payload: Payload) => Promise<Answer>;
  pick: (body: CashBody) => Result | null | undefined;
  success?: (result: Result) => ActionRecord;
  failure?: (message: string) => ActionRecord;
  isDenied?: typeof isAuthStatus;
  /** What the screen is told: the whole answer, or only its body. */
  tells?: 'answer' | 'body';
}

/** Changes something at the service while the app is dimmed; then the store learns of it, and the screen. */
function change<Payload extends object, Result>({
  ask,
  pick,
  success,
  failure,
  isDenied,
  tells = 'answer',
}: Change<Payload, Result>) {
  return function* run({ payload }: ActionRecord<Payload & Reported>): SagaIterator<void> {
    const id = nextJob();
    yield put(actions.beginBusy({ id }));
    let answer: Answer;
    try {
      answer = (yield call(ask, payload)) as Answer;
    } finally {
      yield put(actions.endBusy({ id }));
    }

    let reason: unknown;
    try {
      const result = read(answer, pick, isDenied);
      if (success) yield put(success(result));
    } catch (error) {
      reason = error;
      if (failure && !isAlreadyShown(error)) yield put(failure(messageOf(error)));
    }

    const body = isAlreadyShown(reason) ? undefined : bodyOf(answer);
    try {
      payload.onCheckResult?.((body ? (tells === 'body' ? body : answer) : null) as never, reason);
    } catch (error) {
      console.error(error);
    }
  };
}

const getCashCollectionOrderDetail = postOperation<cashOrderQuery>(graphql`
  query cashOrderQuery($id: Int!) {
    order: cashOrder(id: $id) {
      id
      status
      storeCode
      storeAddress
      note
      createdAt
    }
  }
`);

/** Asks the main service, which answers in the same form as the cash service. */
const askMain =
  <Variables extends object>(operation: GraphQLTaggedNode) =>
  async (variables: Variables): Promise<Answer> => {
    try {
      const answer = await get({ query: textOf(operation), variables });
      return { status: answer.status, data: await answer.json() };
    } catch {
      return {};
    }
  };

const createCashCompleteOrder = askMain<{ input: NewCashCollection }>(graphql`
  mutation createBilledOrderMutation($input: CashInput!) {
    createBilledOrder(input: $input) {
      order {
        id
        status
      }
    }
  }
`);

const completeOrder = askMain<{ id: number }>(graphql`
  mutation completeOrderMutation($id: Int!) {
    completeOrder(id: $id) {
      id
      status
    }
  }
`);

const markIssuedOrder = askMain<{ id: number; input: { reason: string } }>(graphql`
  mutation markIssuedOrderMutation($id: Int!, $input: CashInput!) {
    markIssuedOrder(id: $id, input: $input) {
      id
      status
    }
  }
`);

/** Both steps, or the answer that refused one of them. */
async function createAndComplete({ input }: { input: NewCashCollection }) {
  const created = await createCashCompleteOrder({ input });
  const order = bodyOf(created)?.data?.createBilledOrder?.order;
  if (!order) return created;
  const completed = await completeOrder({ id: order.id });
  return bodyOf(completed)?.data?.completeOrder ? created : completed;
}

export const cashWorkers = [
  takeLatest(
    types.CASH_GET_LIST_REQUEST,
    serve({
      call: async (page: CashListPage) =>
        read(await cashCollectionApi.getCashCollectionOrders(page), ({ data }) => data),
      success: (data) => actions.cashGetListSuccess({ data }),
      failure: (data) => actions.cashGetListFailure({ data }),
    }),
  ),
  takeLatest(
    types.ADD_DRIVER_REQUEST,
    change({
      ask: ({ input }: { input: CashDriver }) => cashCollectionApi.addNewDriver(input),
      pick: ({ driver }) => driver,
      tells: 'body',
    }),
  ),
  takeLatest(
    types.CASH_GET_PARTNER_REQUEST,
    serve({
      call: async () => read(await cashCollectionApi.getPartners(), ({ data }) => data?.partners),
      success: (data) => actions.cashGetPartnersSuccess({ data }),
      failure: (data) => actions.cashGetPartnersFailure({ data }),
    }),
  ),
  takeLatest(
    types.CASH_GET_DETAIL_REQUEST,
    serve({
      call: getCashCollectionOrderDetail,
      success: ({ order }) => actions.cashGetDetailSuccess({ data: order ?? null }),
      failure: (data) => actions.cashGetDetailFailure({ data }),
    }),
  ),
  takeLatest(
    types.CASH_CANCEL_REQUEST,
    change({
      ask: cashCollectionApi.cancelCashCollectOrder,
      pick: ({ data }) => data?.cashCollection,
      success: (data) => actions.cashCancelSuccess({ data }),
      failure: (data) => actions.cashCancelFailure({ data }),
    }),
  ),
  takeLatest(
    types.CASH_CREATE_REQUEST,
    change({
      ask: cashCollectionApi.createCashCollectOrder,
      pick: ({ data }) => data?.cashCollection,
      success: (data) => actions.cashCreateSuccess({ data }),
      failure: (data) => actions.cashCreateFailure({ data }),
      // The service also answers 403 when it refuses this one order; the form then shows its reason.
      isDenied: (status): status is 401 => status === 401,
    }),
  ),
  takeLatest(
    types.CASH_CREATE_COMPLETE_REQUEST,
    change({
      ask: createAndComplete,
      pick: ({ data }) => data?.createBilledOrder?.order,
      success: (data) => actions.cashCreateCompleteSuccess({ data }),
      failure: (data) => actions.cashCreateCompleteFailure({ data }),
      tells: 'body',
    }),
  ),
  takeLatest(
    types.CASH_CONTINUE_COMPLETE_REQUEST,
    change({
      ask: cashCollectionApi.continueCompleteOrder,
      pick: ({ data }) => data?.cashCollection,
      success: (data) => actions.cashContinueCompleteSuccess({ data }),
      failure: (data) => actions.cashContinueCompleteFailure({ data }),
    }),
  ),
  takeLatest(
    types.MARK_ISSUED_ORDER_REQUEST,
    change({
      ask: ({ id, input }: { id: number; input: { reason: string } }) => markIssuedOrder({ id, input }),
      pick: ({ data }) => data?.markIssuedOrder,
      failure: (data) => actions.markIssuedOrderFailure({ data }),
      tells: 'body',
    }),
  ),
];
