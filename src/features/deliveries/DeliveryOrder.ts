/** When the goods are to arrive: two times as the service writes them. */
interface DeliveryWindow {
  delivery_time_from?: string | null;
  delivery_time_to?: string | null;
}

/** One job of a store's driver: goods to another store, or an order to a customer. */
export interface DeliveryOrder {
  /** What employees call it; it grows from each order to the next. */
  id: number;
  /** What the service calls it. */
  uid: string;
  type?: string | null;
  status: string;
  erp_status?: string | null;
  /** The code of the transfer, or of the customer's bill. */
  order_number?: string | null;
  note?: string | null;
  store?: { code?: string | null; address?: string | null } | null;
  asm?: { name?: string | null; employee_id?: string | null } | null;
  user?: { name?: string | null } | null;
  transfer_order?: ({ from_store?: string | null; to_store?: string | null } & DeliveryWindow) | null;
  customer_order?:
    ({ name?: string | null; address?: string | null; phone?: string | null } & DeliveryWindow) | null;
  created_at?: string | null;
  completed_at?: string | null;
  canceled_at?: string | null;
  canceled_reason?: string | null;
  delivery_commission?: number | null;
}
