/*
 * Draws the older orders as status chips above a paged list, inside the frame that holds search,
 * filter and camera. All state comes from `usePrescriptionOrders`: the controls here call its
 * functions, and the list is drawn from its `source`. A photo that was taken leads to the order
 * form, and a tap on a card to that order's details.
 */
import { ChoiceChips } from '@/components/filters/ChoiceChips';
import { PagedList } from '@/components/lists/PagedList';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { PrescriptionCard } from '../shared/PrescriptionCard';
import { PrescriptionListFrame } from '../shared/PrescriptionListFrame';
import { colorOfStatus, statusOrder, type OrderStatus } from './statusOrder';
import { usePrescriptionOrders } from './usePrescriptionOrders';

/** The prescriptions of the older service, by what has become of them. */
export function PrescriptionOrderListScreen() {
  const { create_new_order } = useRoute<'PrescriptionOrderListScreen'>().params;
  const orders = usePrescriptionOrders();
  const dispatch = useAppDispatch();

  // `count` names the field of the order state that holds the tab's number. With 3 checked orders
  // the tab reads "Checked (3)"; with 0, or before a count is there, it shows the text alone.
  function labelOf({ text, count }: OrderStatus) {
    const number = orders.counts[count];
    return number ? `${text} (${number})` : text;
  }

  // The chips get no "all" text of their own, since `statusOrder` already begins with such an
  // entry, under key -1.
  return (
    <PrescriptionListFrame
      search={orders.search}
      onSearch={orders.searchFor}
      searchDelay={null}
      filter={orders.filter}
      onFilter={orders.applyFilter}
      onClearFilter={orders.clearFilter}
      startsWithCamera={create_new_order}
      onPhoto={(image) => dispatch(actions.navOrderEdit({ image }))}
    >
      <ChoiceChips
        isLine
        allText={null}
        options={statusOrder}
        keyOf={({ key }) => key}
        labelOf={labelOf}
        value={statusOrder.find(({ key }) => key === orders.status)}
        onChange={({ key }) => orders.chooseStatus(key)}
      />
      <PagedList
        source={orders.source}
        emptyText="Hiện tại chưa có đơn thuốc"
        renderItem={(order) => (
          <PrescriptionCard
            photo={order.prescription}
            customer={order.name}
            phone={order.phone}
            orderNumber={order.order_number}
            storeCode={order.employeeStore?.code}
            createdAt={order.created_at}
            fulfillment={order.fulfillment_type}
            status={order.status ? { text: order.status, color: colorOfStatus(order.status) } : null}
            onPress={() => dispatch(actions.navOrderDetail(order))}
          />
        )}
      />
    </PrescriptionListFrame>
  );
}
