export interface TicketDepartment {
  id: number;
  name: string;
  description?: string | null;
}

export type RequiredField =
  'order_number' | 'sku' | 'quantity' | 'image' | 'content' | 'employee_id' | 'priority';

/** What a ticket can be about. It says what the ticket has to tell. */
export interface TicketRequestType {
  id: number;
  name: string;
  /** 1: it may be chosen. */
  action_type?: number;
  /** Why it may not. */
  action_message?: string | null;
  required_fields?: readonly RequiredField[] | null;
  /** The one department that answers for it. */
  category?: TicketDepartment | null;
  category_id?: { Valid?: boolean } | null;
  /** Handed on to the list of departments. */
  published_status?: number | null;
}

export interface TicketContractor {
  id: number;
  name: string;
  description?: string | null;
}

interface Person {
  name?: string | null;
  avatar?: string | null;
}

export interface TicketProduct {
  sku: string;
  quantity: number;
}

export interface MaintenanceTicket {
  id: number;
  code?: string | null;
  status: number;
  /** The status in the service's words. */
  status_label?: string | null;
  created_at?: string | null;
  created_by?: Person | null;
  store?: { code?: string | null; name?: string | null; address?: string | null } | null;
  description?: string | null;
  images?: readonly string[] | null;
  priority?: string | null;
  priority_id?: number | null;
  category_id?: number | null;
  category_name?: string | null;
  request_type?: TicketRequestType | null;
  order_number?: string | null;
  products?: readonly TicketProduct[] | null;
  /** Who packed the order. */
  employee_id?: string | null;
  note?: string | null;
  contractor?: { name?: string | null } | null;
  promise_time?: string | null;
  /** Empty until the store has rated the work. */
  feedback?: { user?: Person | null; rate?: number | null; description?: string | null } | null;
  /** 1: late. */
  is_overdue?: number | null;
  /** Its history, as far as that is known: the service tells it apart from the ticket. */
  trackings?: readonly TicketTracking[];
}

/** One step in the history of a ticket. */
export interface TicketTracking {
  status: number;
  created_at?: string | null;
  description?: string | null;
  images?: readonly string[] | null;
  rate?: number | null;
  employee?: (Person & { employee_id?: string | null }) | null;
}

export const isRated = ({ feedback }: Pick<MaintenanceTicket, 'feedback'>) =>
  Object.keys(feedback ?? {}).length > 0;
