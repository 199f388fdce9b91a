/*
 * Answers the REST calls of the store support hotline from the tickets that ticketsOf holds,
 * keeping to those of kind 'hotline' that the caller may read. A call about a single ticket goes
 * through find, and ticketRecord puts the ticket into the shape of this service. Confirming
 * quantities and taking in goods change the ticket itself through moveTo, after refuseUnlessAt has
 * checked its state. The steps run from CHECKED to AGREED, then from AGREED or ORDERED to
 * RECEIVED. Comments are kept here, beside the tickets, while the product lines come from linesOf.
 */
import { defineFeature, type Call } from '../../defineFeature';
import { pageFrom1, record, records, Refusal } from '../../replies';
import { commentAnswers, type Comment } from '../maintenance/commentAnswers';
import { TIME, ticketsOf, ticketStatuses, type Ticket } from '../tickets/createTickets';
import { mayRead, permissionsOn } from '../tickets/ticketRights';
import { AGREED, CHECKED, linesOf, ORDERED, RECEIVED } from './linesOf';

interface Search {
  page?: string;
  limit?: string;
  code?: string;
  store_codes?: string;
  created_at_gte?: string;
  created_at_lte?: string;
  category_id?: string;
  status?: string;
}

interface Receipt {
  id: string;
  status: number;
  image?: { urls?: string[] };
}

/** Where the hotline calls a status by another name than the main service. */
const ownLabels: Partial<Record<number, string>> = { 1: 'Đã Nhận', 3: 'Đã Hủy' };

/** The main service leaves out where its times belong. */
const isoOf = (time: string | null | undefined) => time && `${time.replace(' ', 'T')}+07:00`;

/** The same requests as the main service has, with their products, for the tile "Store Support Hotline". */
export default defineFeature((world) => {
  const tickets = ticketsOf(world).tickets;
  const lines = linesOf(world);
  const comments = new Map<Ticket, Comment[]>();

  // Checks the kind as well as the number. An ID that is no number becomes NaN, which equals
  // nothing, and ends in the same refusal as a ticket that the employee may not read.
  function find(id: string, { employee }: Call) {
    const ticket = tickets.find(({ kind, db_id }) => kind === 'hotline' && db_id === Number(id));
    if (!ticket || !mayRead(ticket, employee)) throw new Refusal('Không tìm thấy yêu cầu này');
    return ticket;
  }

  // Puts the list into the map even while it is empty, so that a comment pushed on to the returned
  // array is still there at the next call.
  function commentsOf(id: string, call: Call) {
    const ticket = find(id, call);
    const said = comments.get(ticket) ?? [];
    comments.set(ticket, said);
    return said;
  }

  // Sends the number as status and the words as status_label. A ticket at 1 is called 'Đã Nhận'
  // here, while one at 5 has no entry in ownLabels and keeps its own text. The permissions depend
  // on who asks, so a record made for one employee may not fit another.
  const ticketRecord = (ticket: Ticket, { employee }: Call) => {
    const { db_id, code, db_status, status, images, store, user, priority_label } = ticket;
    const { description, note, storeMaintenanceContractor, storeMaintenanceInventories, total_price } =
      ticket;
    return {
      ...{ id: db_id, code, status: db_status, images, description, note, total_price },
      status_label: ownLabels[db_status] ?? status,
      store: { code: store.code, name: store.name, address: store.address },
      employee: { name: user.name, avatar: user.avatar },
      created_at: isoOf(ticket.created_at),
      need_completed_at: isoOf(ticket.need_completed_at),
      promise_time: isoOf(ticket.promise_time),
      priority: priority_label,
      apiPermissions: permissionsOn(ticket, employee),
      storeMaintenanceContractor,
      storeMaintenanceInventories,
    };
  };

  // Changes number and text together, since refusals quote the text while the checks read the
  // number, and adds the step to the history. It checks nothing itself: callers run refuseUnlessAt
  // first, and db_status must have an entry in ticketStatuses.
  function moveTo(ticket: Ticket, db_status: number, images: string[], { employee }: Call) {
    const status = ticketStatuses[db_status]!.text;
    Object.assign(ticket, { db_status, status });
    ticket.storeMaintenanceTrackings.push({
      ...{ db_status, status, user: employee, description: '', images },
      created_at: world.now().format(TIME),
    });
  }

  function refuseUnlessAt(ticket: Ticket, ...statuses: number[]) {
    if (statuses.includes(ticket.db_status)) return;
    throw new Refusal(`Yêu cầu đang ở trạng thái "${ticket.status}" nên không thực hiện được thao tác này`);
  }

  // Makes a handler that takes the goods in from the given states. With RECEIVED as the starting
  // state, the ticket stays where it is and gains another history step with the new photos.
  const receive =
    (...from: number[]) =>
    ({ id, image }: Receipt, call: Call) => {
      const ticket = find(id, call);
      refuseUnlessAt(ticket, ...from);
      // Has to come before moveTo, so that a refused call leaves the ticket unchanged.
      if (!image?.urls?.length) throw new Refusal('Vui lòng chụp ảnh khi nhận hàng');
      moveTo(ticket, RECEIVED, image.urls, call);
      return record(ticketRecord(ticket, call));
    };

  return {
    publicRest: {
      'POST /media/api/images/upload': (_, { files }) => ({ data: files[0]?.url }),
    },
    rest: {
      'GET /store-support-hotline/hotlines'(search: Search, call) {
        const codes = search.store_codes ? search.store_codes.split(',') : null;
        // Days compare as text because the year comes first, then month and day. Both bounds are
        // included, and a missing one becomes '' or '9999', which lie before and after the days in
        // use. Status is tested against undefined, so that '0' still filters.
        const found = tickets.filter(
          (ticket) =>
            ticket.kind === 'hotline' &&
            mayRead(ticket, call.employee) &&
            ticket.code.toLowerCase().includes((search.code ?? '').trim().toLowerCase()) &&
            (!codes || codes.includes(ticket.store.code)) &&
            (!search.category_id || ticket.storeMaintenanceCategory.db_id === Number(search.category_id)) &&
            (search.status === undefined || ticket.db_status === Number(search.status)) &&
            ticket.created_at.slice(0, 10) >= (search.created_at_gte ?? '') &&
            ticket.created_at.slice(0, 10) <= (search.created_at_lte ?? '9999'),
        );
        return records(pageFrom1(found, search.page, search.limit).map((each) => ticketRecord(each, call)));
      },
      'GET /store-support-hotline/hotlines/:id': ({ id }: { id: string }, call) =>
        record(ticketRecord(find(id, call), call)),
      'GET /store-support-hotline/trackings': ({ ticket_id }: { ticket_id: string }, call) =>
        records(
          find(ticket_id, call).storeMaintenanceTrackings.map(({ db_status, user, created_at, ...step }) => ({
            ...step,
            status: db_status,
            employee: { name: user.name, avatar: user.avatar },
            created_at: isoOf(created_at),
          })),
        ),
      ...commentAnswers(world, { service: '/store-support-hotline', tickets: 'hotlines', commentsOf }),

      'GET /store-support-hotline/hotlines/:id/products': ({ id }: { id: string }, call) =>
        records(lines(find(id, call))),
      'PUT /store-support-hotline/hotlines/:id/store-confirms'(
        { id, products }: { id: string; products: { id: number; store_quantity: number }[] },
        call,
      ) {
        const ticket = find(id, call);
        refuseUnlessAt(ticket, CHECKED);
        // Checks the lines before writing to them, so that one wrong quantity refuses the whole
        // confirmation and leaves the others as they were.
        const agreed = lines(ticket).map((line) => {
          // A product left out of the call gives NaN, which fails the comparison below, so the
          // store has to answer for each line.
          const store_quantity = products.find((each) => each.id === line.id)?.store_quantity ?? NaN;
          const most = line.buyer_quantity ?? Infinity;
          // With 5 from the buyers, 1 to 5 pass, while 0 and 6 are refused.
          const isValid = store_quantity <= most && (store_quantity > 0 || !line.buyer_quantity);
          if (!isValid) throw new Refusal(`Số lượng của ${line.sku} không hợp lệ`);
          return { line, store_quantity };
        });
        for (const { line, store_quantity } of agreed) line.store_quantity = store_quantity;
        moveTo(ticket, AGREED, [], call);
        return record(ticketRecord(ticket, call));
      },
      'PUT /store-support-hotline/hotlines/:id/update-status': receive(AGREED, ORDERED),
      'PUT /store-support-hotline/hotlines/:id/update-images': receive(RECEIVED),
    },
  };
});
