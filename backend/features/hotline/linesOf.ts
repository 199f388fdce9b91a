/*
 * Makes up the product lines of a ticket when they are first asked for and keeps them by ticket.
 * Later calls get the same array, so a quantity that a caller writes into a line stays there.
 */
import { createRandom } from '../../world/createRandom';
import { perWorld, type World } from '../../world/createWorld';
import { productsOf } from '../../world/products';
import type { Ticket } from '../tickets/createTickets';

export interface Line {
  id: number;
  sku: string;
  name: string;
  unit: string;
  quantity: number;
  /** Null where the buyers have said nothing. */
  buyer_quantity: number | null;
  store_quantity: number;
  price: number;
  amount: number;
}

export const [NEW, RECEIVED, CHECKED, AGREED, ORDERED] = [0, 1, 5, 6, 7];

/** The products that a store asks the hotline for. Of some, the buyers get less than was asked. */
export const linesOf = perWorld((world: World) => {
  // One generator serves the tickets in turn, so a ticket's products depend on which tickets were
  // asked about before it.
  const random = createRandom(117);
  const known = new Map<Ticket, Line[]>();

  function create(ticket: Ticket): Line[] {
    const first = random.whole(0, 20);
    return productsOf(world)
      .slice(first, first + random.whole(1, 3))
      .map(({ erp_sku, name, units }, index) => {
        const { unit, price } = units[0]!;
        const quantity = random.whole(2, 12);
        // The status at the first call decides the quantities; a later change of status doesn't
        // fill them in.
        const isChecked = ticket.db_status !== NEW;
        const buyer_quantity = isChecked ? random.whole(0, quantity) : 0;
        const store_quantity = isChecked && ticket.db_status !== CHECKED ? buyer_quantity : 0;
        // Ticket 42 gets 420, 421 and 422. With at most three lines, the numbers can't run into
        // those of ticket 43.
        const id = ticket.db_id * 10 + index;
        return {
          ...{ id, sku: erp_sku, name, unit, quantity, buyer_quantity, store_quantity, price },
          amount: price * quantity,
        };
      });
  }

  return (ticket: Ticket) => {
    const lines = known.get(ticket) ?? create(ticket);
    known.set(ticket, lines);
    return lines;
  };
});
