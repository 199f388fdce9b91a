/*
 * Holds what employees can do to tickets of one kind: create them, edit them, move them on and
 * rate them. Except for create, each action is wrapped by change, which finds the ticket, checks
 * the right to act, applies the action and then tells the other side. Actions work directly on the
 * shared ticket and nothing is rolled back, so each one has to make its own checks before its
 * first write. Statuses go from 0 when new to 1 with a contractor informed, 2 completed, 3
 * cancelled and 4 confirmed.
 */
import type { Call } from '../../defineFeature';
import { Refusal } from '../../replies';
import { productsOf } from '../../world/products';
import type { World } from '../../world/createWorld';
import { TIME, ticketPriorities, ticketsOf, ticketStatuses, type Ticket } from './createTickets';
import { ticketKinds, transferTopic, type TicketKind } from './ticketKinds';
import { tellOtherSide } from './tellOtherSide';
import { reasonAgainst, type TicketVerb } from './ticketRights';

/**
 * The part common to all changes of an existing ticket; request is the ticket's db_id.
 */
interface Step {
  request: number;
  description?: string | null;
}

interface Creation {
  priority: number;
  store: number;
  description: string;
  category: number;
  posm_position?: string | null;
  items?: readonly { product_variant_id: number; description: string }[] | null;
}

interface Edit extends Step {
  category?: number | null;
  promise_time: string;
  note?: string | null;
  priority?: number | null;
}

interface Receipt extends Step {
  type?: string | null;
  contractor?: number | null;
  promise_time: string;
  inventory?: readonly { name: string; quantity: number; code: string }[] | null;
}

const refuseIf = (isWrong: boolean, reason: string) => {
  if (isWrong) throw new Refusal(reason);
};

/**
 * Wants a full date and a time with seconds, separated by one space. A time without seconds is
 * refused.
 */
const isTime = (text: string) => /^\d{4}(-\d\d){2} \d\d(:\d\d){2}$/.test(text);

/** What employees do with the tickets of one kind. */
export function changesOf(world: World, kind: TicketKind) {
  const { tickets, categories, contractors } = ticketsOf(world);
  // A function, so that each change gets the time at which it happens and not the time of setup.
  const now = () => world.now().format(TIME);
  const photosOf = ({ files }: Call) => files.map(({ url }) => url);

  // Wraps an action into a mutation. If apply throws a Refusal, the other side isn't told, so
  // messages go out only for changes that went through.
  const change =
    <Variables extends Step>(
      verb: TicketVerb,
      apply: (ticket: Ticket, variables: Variables, call: Call) => void,
    ) =>
    (variables: Variables, call: Call) => {
      // The kind has to match as well, so a mutation for one kind can't reach a ticket of another
      // by its number.
      const ticket = tickets.find(({ kind: own, db_id }) => own === kind && db_id === variables.request);
      if (!ticket) throw new Refusal('Không tìm thấy yêu cầu này');
      const reason = reasonAgainst(verb, ticket, call.employee);
      if (reason) throw new Refusal(reason);
      apply(ticket, variables, call);
      tellOtherSide(world, ticket, call.employee, verb);
      return ticket;
    };

  // Sets the new status and adds an entry to the ticket's trackings with the person, text and
  // photos. Both use the same number and label, so the history agrees with the ticket.
  const moveTo =
    (db_status: number) =>
    (ticket: Ticket, { description }: Step, call: Call) => {
      const status = ticketStatuses[db_status]!.text;
      Object.assign(ticket, { db_status, status });
      ticket.storeMaintenanceTrackings.push({
        db_status,
        status,
        user: call.employee,
        description: description ?? '',
        images: photosOf(call),
        created_at: now(),
      });
    };

  // Turns a requested item into a row for the ticket. The item names a unit, so the product is
  // found through its units; an unknown one refuses the whole ticket.
  function missingProduct({ product_variant_id, description }: NonNullable<Creation['items']>[number]) {
    const product = productsOf(world).find(({ units }) =>
      units.some(({ db_id }) => db_id === product_variant_id),
    );
    if (!product) throw new Refusal('Sản phẩm không tồn tại');
    const unit = product.units.find(({ db_id }) => db_id === product_variant_id)?.unit;
    return { sku: product.erp_sku, name: product.name, unit, min: 2, max: 12, quantity: 0, description };
  }

  // Not wrapped by change, since there is no ticket yet to check rights on; the permission for
  // this kind decides instead.
  function create(request: Creation, call: Call) {
    const { priority, store, description, category, posm_position, items } = request;
    const [place, topic] = [
      world.stores.find(({ db_id }) => db_id === store),
      categories[kind].find(({ db_id }) => db_id === category),
    ];
    if (!call.permissions.includes(`create${ticketKinds[kind].subject}`)) {
      throw new Refusal('Bạn không có quyền tạo yêu cầu này');
    }
    if (!place || !topic) throw new Refusal('Cửa hàng hoặc loại yêu cầu không tồn tại');
    if (!description) throw new Refusal('Yêu cầu phải có nội dung');
    if (kind === 'maintenance' && call.files.length === 0) throw new Refusal('Yêu cầu phải có ảnh');
    // Only for the transfer topic: the text must begin with ITRF, exactly eight characters and a
    // bar. 'ITRF12345678|' passes, while seven characters before the bar are refused.
    if (topic.name === transferTopic.name && !/^ITRF.{8}\|/.test(description)) {
      throw new Refusal('Yêu cầu phải có mã ITRF của phiếu chuyển');
    }
    // Taken first because the code is made from it: number 42 gives the kind's code followed by
    // 100042.
    const identity = world.newId('StoreMaintenanceRequest');
    // A priority beyond the known ones gets the first label. An unknown item is refused while this
    // object is being built, before the ticket enters the list.
    const ticket: Ticket = {
      ...identity,
      kind,
      code: `${ticketKinds[kind].code}${String(100_000 + identity.db_id)}`,
      db_status: 0,
      status: ticketStatuses[0].text,
      description,
      note: null,
      priority,
      priority_label: ticketPriorities[priority - 1] ?? ticketPriorities[0]!,
      images: photosOf(call),
      created_at: now(),
      need_completed_at: world.now().add(2, 'day').format(TIME),
      promise_time: null,
      total_price: null,
      posm_position,
      feedbacked: false,
      user: call.employee,
      store: place,
      storeMaintenanceCategory: topic,
      storeMaintenanceItems: (items ?? []).map(missingProduct),
      storeMaintenanceFeedback: null,
      storeMaintenanceTrackings: [],
    };
    // Put at the front so that the new ticket comes first in searches, which keep the order of the
    // list.
    tickets.unshift(ticket);
    tellOtherSide(world, ticket, call.employee, 'create');
    return ticket;
  }

  return {
    create,

    edit: change('edit', (ticket, { category, promise_time, note, priority }: Edit) => {
      refuseIf(!isTime(promise_time), 'Thời gian dự kiến không hợp lệ');
      // What is missing keeps its old value, and so does the category if the number is unknown. An
      // empty note does replace the old one, since only null and undefined are skipped. The label
      // is looked up again so that it fits the priority: 2 takes the second label.
      Object.assign(ticket, {
        storeMaintenanceCategory:
          categories[kind].find(({ db_id }) => db_id === category) ?? ticket.storeMaintenanceCategory,
        promise_time,
        note: note ?? ticket.note,
        priority: priority ?? ticket.priority,
        priority_label: ticketPriorities[(priority ?? ticket.priority) - 1],
      });
    }),

    informContractor: change('informContractor', (ticket, receipt: Receipt, call) => {
      const contractor = contractors.find(({ db_id }) => db_id === receipt.contractor);
      refuseIf(!isTime(receipt.promise_time), 'Thời gian dự kiến không hợp lệ');
      // Work of type Maintenance needs no contractor, and the ticket's contractor may then stay
      // undefined. Any other type, including none, needs a known one.
      refuseIf(receipt.type !== 'Maintenance' && !contractor, 'Vui lòng chọn nhà thầu');
      // Comes after the checks, because it already changes the status and adds to the history.
      moveTo(1)(ticket, receipt, call);
      ticket.promise_time = receipt.promise_time;
      ticket.storeMaintenanceContractor = contractor;
      ticket.storeMaintenanceInventories = receipt.inventory ?? [];
    }),

    complete: change('complete', (ticket, completion: Step & { total_price: number }, call) => {
      const { total_price } = completion;
      // Costs are whole numbers, and 0 is accepted.
      refuseIf(!Number.isInteger(total_price) || total_price < 0, 'Chi phí không hợp lệ');
      moveTo(2)(ticket, completion, call);
      ticket.total_price = total_price;
    }),

    cancel: change('cancel', (ticket, cancellation: Step, call) => {
      // A reason made only of spaces counts as missing. The reason ends up as the description in
      // the history.
      refuseIf(!cancellation.description?.trim(), 'Vui lòng nhập lý do huỷ yêu cầu');
      moveTo(3)(ticket, cancellation, call);
    }),
    confirm: change('confirm', moveTo(4)),

    feedback: change('feedback', (ticket, { rate, description }: Step & { rate: number }, { employee }) => {
      refuseIf(!Number.isInteger(rate) || rate < 1 || rate > 5, 'Vui lòng chọn từ 1 đến 5 sao');
      // Feedback is kept in a field of its own: the ticket's status stays as it was and no
      // tracking entry is added. A new rating would replace the earlier one.
      ticket.feedbacked = true;
      ticket.storeMaintenanceFeedback = {
        db_status: null,
        status: 'Đánh giá',
        user: employee,
        description: description ?? '',
        images: [],
        rate,
        created_at: now(),
      };
    }),
  };
}
