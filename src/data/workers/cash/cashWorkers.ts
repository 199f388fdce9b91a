import { takeLatest } from 'redux-saga/effects';
import { graphql, type GraphQLTaggedNode } from 'relay-runtime';

import type { cashOrderQuery } from '@/__generated__/cashOrderQuery.graphql';
import { actions, types } from '@/store/actions';
import type { CashDriver, CashListPage, NewCashCollection } from '@/store/cash/CashCollection';

import { cashCollectionApi } from '../../calls/cashCollectionApi';
import { get } from '../../graphql/graphqlFetch';
import { textOf } from '../../graphql/textOf';
import { postOperation } from '../../graphql/postOperation';
import { serve } from '../serve';
import { bodyOf, readCashAnswer, type CashAnswer } from './readCashAnswer';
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

/** Asks the main service, which answers in the same form as the cash service. */
const askMain =
  <Variables extends object>(operation: GraphQLTaggedNode) =>
  async (variables: Variables): Promise<CashAnswer> => {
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
      pick: ({ data }) => data?.cashCollection,
      success: (data) => actions.cashCancelSuccess({ data }),
      failure: (data) => actions.cashCancelFailure({ data }),
    }),
  ),
  takeLatest(
    types.CASH_CREATE_REQUEST,
    serveChange({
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
    serveChange({
      ask: createAndComplete,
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
      pick: ({ data }) => data?.cashCollection,
      success: (data) => actions.cashContinueCompleteSuccess({ data }),
      failure: (data) => actions.cashContinueCompleteFailure({ data }),
    }),
  ),
  takeLatest(
    types.MARK_ISSUED_ORDER_REQUEST,
    serveChange({
      ask: ({ id, input }: { id: number; input: { reason: string } }) => markIssuedOrder({ id, input }),
      pick: ({ data }) => data?.markIssuedOrder,
      failure: (data) => actions.markIssuedOrderFailure({ data }),
      tells: 'body',
    }),
  ),
];
