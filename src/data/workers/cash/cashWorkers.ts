import { takeLatest } from 'redux-saga/effects';
import { graphql, type GraphQLTaggedNode } from 'relay-runtime';

import type { cashOrderQuery } from '@/__generated__/cashOrderQuery.graphql';
import { actions, types } from '@/store/actions';
import type {
  CashCollection,
  CashDriver,
  CashListPage,
  NewCashCollection,
} from '@/store/cash/CashCollection';

import { cashCollectionApi } from '../../calls/cashCollectionApi';
import { postOperation } from '../../graphql/postOperation';
import { ServiceError } from '../../ServiceError';
import { serve } from '../serve';
import { findDriver, findOrderIn, findOrderOf } from '../../calls/findCashChange';
import { bodyOf, readCashAnswer, type CashAnswer, type CashBody } from '../../calls/readCashAnswer';
import { serveChange } from './serveChange';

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

/** Asks the main service, and gives its answer in the form of the cash service. */
const askMain = <Variables extends object>(operation: GraphQLTaggedNode) => {
  const post = postOperation(operation);
  return async (variables: Variables): Promise<CashAnswer> => {
    try {
      return { status: 200, data: { data: await post(variables) } };
    } catch (error) {
      const { errors = [] } = error instanceof ServiceError ? error : {};
      if (errors.length === 0) throw error;
      return { status: 200, data: { errors } };
    }
  };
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

/** Both steps, or the answer that refused one of them. An earlier try may have come halfway: that order goes on. */
async function createAndComplete({ input }: { input: NewCashCollection }) {
  const known = await findOrderOf(input);
  const created = known
    ? { status: 200, data: { data: { createBilledOrder: { order: known } } } }
    : await createCashCompleteOrder({ input });
  const order = bodyOf(created)?.data?.createBilledOrder?.order;
  if (!order) return created;
  const completed = await completeOrder({ id: order.id });
  return bodyOf(completed)?.data?.completeOrder ? created : completed;
}

async function findCompleted({ input }: { input: NewCashCollection }): Promise<CashBody | undefined> {
  const order = await findOrderOf(input);
  return order?.status === 'completed' ? { data: { createBilledOrder: { order } } } : undefined;
}

const takingsIn = ({ input: { storeCode, revenueDetails } }: { input: NewCashCollection }) => ({
  storeCode,
  revenueDetails,
});

const asAnswer = (order: CashCollection | undefined): CashBody | undefined =>
  order && { data: { cashCollection: order } };

export const cashWorkers = [
  takeLatest(
    types.CASH_GET_LIST_REQUEST,
    serve({
      call: (page: CashListPage) =>
        readCashAnswer(cashCollectionApi.getCashCollectionOrders(page), { pick: ({ data }) => data }),
      success: (data) => actions.cashGetListSuccess({ data }),
      failure: (data) => actions.cashGetListFailure({ data }),
    }),
  ),
  takeLatest(
    types.ADD_DRIVER_REQUEST,
    serveChange({
      ask: ({ input }: { input: CashDriver }) => cashCollectionApi.addNewDriver(input),
      findDone: async ({ input }) => {
        const driver = await findDriver(input);
        return driver && { driver };
      },
      pick: ({ driver }) => driver,
      tells: 'body',
    }),
  ),
  takeLatest(
    types.CASH_GET_PARTNER_REQUEST,
    serve({
      call: () => readCashAnswer(cashCollectionApi.getPartners(), { pick: ({ data }) => data?.partners }),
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
    serveChange({
      ask: cashCollectionApi.cancelCashCollectOrder,
      findDone: async ({ id }) => asAnswer(await findOrderIn('canceled', id)),
      pick: ({ data }) => data?.cashCollection,
      success: (data) => actions.cashCancelSuccess({ data }),
      failure: (data) => actions.cashCancelFailure({ data }),
    }),
  ),
  takeLatest(
    types.CASH_CREATE_REQUEST,
    serveChange({
      ask: cashCollectionApi.createCashCollectOrder,
      about: takingsIn,
      findDone: async ({ input }) => asAnswer(await findOrderOf(input)),
      pick: ({ data }) => data?.cashCollection,
      success: (data) => actions.cashCreateSuccess({ data }),
      failure: (data) => actions.cashCreateFailure({ data }),
      // The service also answers 403 when it refuses this one order; the form then shows its reason.
      isDenied: (status): status is 401 => status === 401,
    }),
  ),
  takeLatest(
    types.CASH_CREATE_COMPLETE_REQUEST,
    serveChange({
      ask: createAndComplete,
      about: takingsIn,
      findDone: findCompleted,
      pick: ({ data }) => data?.createBilledOrder?.order,
      success: (data) => actions.cashCreateCompleteSuccess({ data }),
      failure: (data) => actions.cashCreateCompleteFailure({ data }),
      tells: 'body',
    }),
  ),
  takeLatest(
    types.CASH_CONTINUE_COMPLETE_REQUEST,
    serveChange({
      ask: cashCollectionApi.continueCompleteOrder,
      findDone: async ({ id }) => asAnswer(await findOrderIn('completed', id)),
      pick: ({ data }) => data?.cashCollection,
      success: (data) => actions.cashContinueCompleteSuccess({ data }),
      failure: (data) => actions.cashContinueCompleteFailure({ data }),
    }),
  ),
  takeLatest(
    types.MARK_ISSUED_ORDER_REQUEST,
    serveChange({
      ask: ({ id, input }: { id: number; input: { reason: string } }) => markIssuedOrder({ id, input }),
      findDone: async ({ id }) => {
        const { order } = await getCashCollectionOrderDetail({ id });
        return order?.status === 'has_issue' ? { data: { markIssuedOrder: order } } : undefined;
      },
      pick: ({ data }) => data?.markIssuedOrder,
      failure: (data) => actions.markIssuedOrderFailure({ data }),
      tells: 'body',
    }),
  ),
];
