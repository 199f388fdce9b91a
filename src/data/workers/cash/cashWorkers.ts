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

import { AddNewDriver } from '../../calls/AddNewDriver';
import { cashCollectionApi } from '../../calls/cashCollectionApi';
import { cancelOrder, completeOrder } from '../../calls/changeCashOrder';
import { createCashOrder } from '../../calls/createCashOrder';
import { DetailCashCollection, findOrderOf } from '../../calls/findCashChange';
import { bodyOf, pickList, readCashAnswer, type CashAnswer, type CashBody } from '../../calls/readCashAnswer';
import { postOperation } from '../../graphql/postOperation';
import { fingerprint } from '../../once/fingerprint';
import { resultOf, sendOnce, type Work } from '../../once/sendOnce';
import { ServiceError } from '../../ServiceError';
import { serve } from '../serve';
import { serveChange } from './serveChange';

const getCashCollectionOrderDetail = postOperation<cashOrderQuery>(graphql`
  query cashOrderQuery($id: Int!) {
    order(id: $id) {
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

const completeBilledOrder = askMain<{ id: number }>(graphql`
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
async function createAndComplete(input: NewCashCollection, employeeName?: string) {
  const known = await findOrderOf(input, employeeName);
  const created = known
    ? { status: 200, data: { data: { createBilledOrder: { order: known } } } }
    : await createCashCompleteOrder({ input });
  const order = bodyOf(created)?.data?.createBilledOrder?.order;
  if (!order) return created;
  const completed = await completeBilledOrder({ id: order.id });
  return bodyOf(completed)?.data?.completeOrder ? created : completed;
}

async function findCompleted(input: NewCashCollection, employeeName?: string) {
  const order = await findOrderOf(input, employeeName);
  return order?.status === 'completed' ? order : undefined;
}

const takingsIn = ({ storeCode, revenueDetails }: NewCashCollection) =>
  fingerprint({ storeCode, revenueDetails });

type CashOrder = Pick<CashCollection, 'id' | 'status'>;

const doOnce = async (work: Work<CashOrder>) => resultOf(await sendOnce(work));

/** Changes an order as it is now; what can't be read of it any more is at least in this status. */
const changeNow =
  <Input>(
    status: string,
    change: (order: CashCollection, input: Input) => Promise<CashCollection | undefined>,
  ) =>
  async ({ id, input }: { id: number; input: Input }): Promise<CashOrder> =>
    (await change(await DetailCashCollection({ id }), input)) ?? { id, status };

const asCollection = (order: CashOrder): CashBody => ({ data: { cashCollection: order as CashCollection } });

/** The screens ask by themselves, by the same functions. */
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
      change: ({ input }: { input: CashDriver }) => AddNewDriver(input),
      inWords: (driver) => ({ driver }),
      tells: 'body',
    }),
  ),
  takeLatest(
    types.CASH_GET_PARTNER_REQUEST,
    serve({
      call: () => readCashAnswer(cashCollectionApi.getPartners(), { pick: pickList('partners') }),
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
      change: changeNow('canceled', (order, { reason }: { reason: string }) => cancelOrder(order, reason)),
      inWords: asCollection,
      success: (data) => actions.cashCancelSuccess({ data }),
      failure: (data) => actions.cashCancelFailure({ data }),
    }),
  ),
  takeLatest(
    types.CASH_CREATE_REQUEST,
    serveChange({
      change: ({ input }: { input: NewCashCollection }, employeeName) =>
        doOnce({
          name: `cash order ${takingsIn(input)}`,
          content: input,
          send: () => createCashOrder(input),
          findDone: () => findOrderOf(input, employeeName),
        }),
      inWords: asCollection,
      success: (data) => actions.cashCreateSuccess({ data }),
      failure: (data) => actions.cashCreateFailure({ data }),
    }),
  ),
  takeLatest(
    types.CASH_CREATE_COMPLETE_REQUEST,
    serveChange({
      change: ({ input }: { input: NewCashCollection }, employeeName) =>
        doOnce({
          name: `completed cash order ${takingsIn(input)}`,
          content: input,
          send: () =>
            readCashAnswer(createAndComplete(input, employeeName), {
              pick: ({ data }) => data?.createBilledOrder?.order,
            }),
          findDone: () => findCompleted(input, employeeName),
        }),
      inWords: (order) => ({ data: { createBilledOrder: { order } } }),
      success: (data) => actions.cashCreateCompleteSuccess({ data }),
      failure: (data) => actions.cashCreateCompleteFailure({ data }),
      tells: 'body',
    }),
  ),
  takeLatest(
    types.CASH_CONTINUE_COMPLETE_REQUEST,
    serveChange({
      change: changeNow('completed', completeOrder),
      inWords: asCollection,
      success: (data) => actions.cashContinueCompleteSuccess({ data }),
      failure: (data) => actions.cashContinueCompleteFailure({ data }),
    }),
  ),
  takeLatest(
    types.MARK_ISSUED_ORDER_REQUEST,
    serveChange({
      change: ({ id, input }: { id: number; input: { reason: string } }) =>
        doOnce({
          name: `issue of cash order ${id}`,
          content: input,
          send: () =>
            readCashAnswer(markIssuedOrder({ id, input }), { pick: ({ data }) => data?.markIssuedOrder }),
          findDone: async () => {
            const { order } = await getCashCollectionOrderDetail({ id });
            return order?.status === 'has_issue' ? order : undefined;
          },
        }),
      inWords: (order) => ({ data: { markIssuedOrder: order } }),
      failure: (data) => actions.markIssuedOrderFailure({ data }),
      tells: 'body',
    }),
  ),
];
