import { takeLatest } from 'redux-saga/effects';
import { graphql } from 'relay-runtime';

import type { getOrdersQuery } from '@/__generated__/getOrdersQuery.graphql';
import { actions, types } from '@/store/actions';

import { postOperation } from '../graphql/postOperation';
import { present } from './present';
import { serve } from './serve';

const getOrders = postOperation<getOrdersQuery>(graphql`
  query getOrdersQuery(
    $id: Int
    $page: Int
    $limit: Int
    $status: String
    $name_like: String
    $employee_store_id: Int
    $employee_id: Int
    $receipt_id_like: String
    $created_at_greater_than: String
    $created_at_less_than: String
    $prescription_date_greater_than: String
    $prescription_date_less_than: String
    $sku: String
  ) {
    appPrescriptionOrder(
      id: $id
      page: $page
      limit: $limit
      status: $status
      name_like: $name_like
      employee_store_id: $employee_store_id
      employee_id: $employee_id
      receipt_id_like: $receipt_id_like
      created_at_greater_than: $created_at_greater_than
      created_at_less_than: $created_at_less_than
      prescription_date_greater_than: $prescription_date_greater_than
      prescription_date_less_than: $prescription_date_less_than
      sku: $sku
    ) {
      db_id
      name
      phone
      order_number
      receipt_id
      prescription
      created_at
      prescription_date
      prescription_type
      source
      status
      fulfillment_type
      note
      type
      hospital
      hospital_province
      hospital_district
      doctor
      employee {
        name
      }
      employeeStore {
        code
      }
      prescriptionOrderItems {
        id
        product {
          erp_sku
        }
        medicine
        api
        strength
        quantity
        description
      }
    }
    countAll {
      count
    }
    countPending {
      count
    }
    countChecked {
      count
    }
    countApproved {
      count
    }
    countCompleted {
      count
    }
    countCancelled {
      count
    }
  }
`);

const findOrder = async ({ id }: { id: number }) =>
  present((await getOrders({ id })).appPrescriptionOrder)[0];

export const orderWorkers = [
  takeLatest(
    types.ORDER_GET_LIST_REQUEST,
    serve({
      call: getOrders,
      success: ({ appPrescriptionOrder, ...counts }) =>
        actions.orderGetListSuccess({ data: appPrescriptionOrder ?? [], ...counts }),
      failure: (data) => actions.orderGetListFailure({ data }),
    }),
  ),
  takeLatest(
    types.ORDER_GET_DETAIL_REQUEST,
    serve({
      call: findOrder,
      success: (data) => actions.orderGetDetailSuccess({ data }),
      failure: (data) => actions.orderGetDetailFailure({ data }),
    }),
  ),
];
