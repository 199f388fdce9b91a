/*
 * Lets employees raise maintenance tickets and carry them through their life. Except for creating,
 * which has no ticket to start from, each change runs through one wrapper that finds the ticket,
 * checks right and status, applies the change, notifies the other side and returns the ticket's
 * record. Tickets are changed in place in the world's list. Input is checked before anything is
 * written, so a change refused by these checks leaves its ticket as it was.
 */
import type { Call } from '../../defineFeature';
import { record, Refusal } from '../../replies';
import type { World } from '../../world/createWorld';
import { notificationsOf } from '../notifications/notificationsOf';
import { ticketsOf } from '../tickets/createTickets';
import {
  CANCELLED,
  CONFIRMED,
  maintenancesOf,
  NEW,
  RECEIVED,
  REJECTED,
  RESOLVED,
  statusLabels,
  type Maintenance,
} from './createMaintenances';
import { allow, mayRead, permissionFor, type MaintenanceVerb } from './maintenanceRights';
import { requestTypesOf } from './requestTypes';
import { ticketRecord } from './ticketRecord';

interface Step {
  id: string;
  status?: number;
  description?: string;
  image?: { urls?: string[] };
}

interface Content {
  category_id: number;
  store_id?: number | null;
  priority_id: number | null;
  description: string | null;
  request_type_id: number;
  order_number: string | null;
  employee_id: string | null;
  products: { sku: string; quantity: number }[];
  images?: string[];
}

/**
 * A type of 0 needs no contractor, so contractor_id may then be null.
 */
interface Receipt extends Step {
  promise_time: string;
  type: number;
  contractor_id: number | null;
}

/**
 * Goes by truthiness: 0, NaN, an empty string and undefined all count as not given. It narrows no
 * types for the code after it.
 */
const demand = (isGiven: unknown, reason: string) => {
  if (!isGiven) throw new Refusal(reason);
};

/** What employees do with maintenance tickets. */
export function changesOf(world: World) {
  const tickets = maintenancesOf(world);
  const { departments, requestTypes } = requestTypesOf(world);
  const now = () => world.now().format();

  // An unknown id and a ticket the employee may not read give the same refusal, so callers cannot
  // tell them apart. Ids may come as strings; one that is no number becomes NaN and matches
  // nothing.
  function find(id: string | number, { employee }: Call) {
    const ticket = tickets.find((each) => each.id === Number(id));
    if (!ticket || !mayRead(ticket, employee)) throw new Refusal('Không tìm thấy yêu cầu này');
    return ticket;
  }

  // Sets status and history together, so that the last tracking agrees with the ticket's status.
  // It checks nothing itself: rights and input must have been checked before.
  function moveTo(status: number, ticket: Maintenance, { description = '', image }: Step, call: Call) {
    ticket.status = status;
    ticket.trackings.push({
      status,
      created_at: now(),
      employee: call.employee,
      description,
      images: image?.urls ?? [],
    });
  }

  /** The store hears of what is done for it, and the maintainer of what the store does. */
  function tellOtherSide({ id, code, status, author, description }: Maintenance, { employee }: Call) {
    // Only this one person counts as the maintainer. When an area manager cancels a store's
    // ticket, the maintainer hears of it and the author does not.
    const maintainer = world.people.warehouse;
    notificationsOf(world).send(employee === maintainer ? author : maintainer, {
      title: `Yêu cầu bảo trì ${code}: ${statusLabels[status]}`,
      content: description,
      data: { action_type: 2, action_id: id },
    });
  }

  // Turns a bare change into a full handler. The apply function may rely on a ticket that the
  // employee can read and on a status that permits the verb; it has to throw before its first
  // write.
  const step =
    <Variables extends Step>(
      verb: MaintenanceVerb,
      apply: (ticket: Maintenance, variables: Variables, call: Call) => void,
    ) =>
    (variables: Variables, call: Call) => {
      const ticket = find(variables.id, call);
      allow(verb, ticket, call);
      apply(ticket, variables, call);
      // Must follow the change, because the title names the status the ticket has now.
      tellOtherSide(ticket, call);
      return record(ticketRecord(world, ticket));
    };

  const withPhotos = (status: number) => (ticket: Maintenance, variables: Step, call: Call) => {
    demand(variables.image?.urls?.length, 'Vui lòng gửi kèm ít nhất một ảnh');
    moveTo(status, ticket, variables, call);
  };

  const withReason = (status: number) => (ticket: Maintenance, variables: Step, call: Call) => {
    demand(variables.description, 'Vui lòng nhập lý do');
    moveTo(status, ticket, variables, call);
  };

  /** What the ticket is about, once it has all that its type asks for. */
  function read(content: Content) {
    const department = departments.find(({ id }) => id === content.category_id);
    const store = world.stores.find(({ db_id }) => db_id === content.store_id);
    const request_type = requestTypes.find(({ id }) => id === content.request_type_id);
    // Thrown here rather than through demand, so that TypeScript knows below that store, type and
    // department exist.
    if (!store) throw new Refusal('Yêu cầu phải có cửa hàng');
    // Types that carry a refusal have action_type 2 and cannot be chosen.
    if (!request_type || request_type.action_type !== 1) throw new Refusal('Loại yêu cầu không hợp lệ');
    if (!department) throw new Refusal('Yêu cầu phải có bộ phận tiếp nhận');
    const needs = (field: string) => request_type.required_fields.includes(field);
    demand(!needs('order_number') || content.order_number, 'Yêu cầu phải có số đơn hàng');
    demand(!needs('sku') || content.products.length > 0, 'Yêu cầu phải có sản phẩm');
    demand(!needs('employee_id') || content.employee_id, 'Yêu cầu phải có mã nhân viên đóng gói');
    demand(!needs('content') || content.description?.trim(), 'Yêu cầu phải có nội dung');
    demand(!needs('priority') || content.priority_id !== null, 'Yêu cầu phải có độ ưu tiên');
    const { priority_id, order_number, employee_id, products } = content;
    // Holds only what the content decides, so edit can assign it over a ticket and leave id,
    // status, author, images and history alone. A type with its own department wins over the
    // chosen category, which must exist all the same.
    return {
      store,
      request_type,
      department: request_type.category ?? department,
      description: (content.description ?? '').trim(),
      ...{ priority_id, order_number, employee_id, products },
    };
  }

  return {
    find,

    create(content: Content, call: Call) {
      // The permission alone decides here: allow needs a ticket with a status and an author.
      demand(call.permissions.includes(permissionFor('create')), 'Bạn không có quyền tạo yêu cầu');
      const [about, images] = [read(content), content.images ?? []];
      const needsPhoto = about.request_type.required_fields.includes('image');
      demand(!needsPhoto || images.length > 0, 'Yêu cầu phải có ảnh');
      // Drawn after all checks, so a refused request uses up no id. The code follows from it: id
      // 57 gives 240057.
      const { db_id: id } = world.newId('StoreMaintenanceRequest');
      const ticket: Maintenance = {
        ...about,
        images,
        id,
        code: String(240_000 + id),
        status: NEW,
        author: call.employee,
        promise_time: null,
        created_at: now(),
        need_completed_at: world.now().add(2, 'day').format(),
        trackings: [],
        comments: [],
      };
      // The status is NEW already; this call adds the first tracking, so that the history begins
      // with the creation.
      moveTo(NEW, ticket, { id: String(id) }, call);
      // Put in front, so the newest ticket comes first in the list.
      tickets.unshift(ticket);
      tellOtherSide(ticket, call);
      return record(ticketRecord(world, ticket));
    },

    edit: step('edit', (ticket, content: Step & Content) => Object.assign(ticket, read(content))),

    receive: step('receive', (ticket, receipt: Receipt, call) => {
      const contractor = ticketsOf(world).contractors.find(({ db_id }) => db_id === receipt.contractor_id);
      demand(receipt.type === 0 || contractor, 'Vui lòng chọn nhà thầu');
      // An unreadable time parses to NaN, which demand refuses.
      demand(Date.parse(receipt.promise_time), 'Thời gian dự kiến không hợp lệ');
      moveTo(RECEIVED, ticket, receipt, call);
      Object.assign(ticket, { contractor, promise_time: receipt.promise_time });
    }),

    complete: step('complete', withPhotos(RESOLVED)),
    confirm: step('confirm', withPhotos(CONFIRMED)),
    cancel: step('cancel', withReason(CANCELLED)),
    reject: step('reject', withReason(REJECTED)),

    feedback: step(
      'feedback',
      (ticket, { rate, description = '' }: Step & { rate: number }, { employee }) => {
        // A missing rate fails both comparisons and is refused too.
        demand(rate >= 1 && rate <= 5, 'Vui lòng chọn từ 1 đến 5 sao');
        // Leaves status and history alone. Once this is set, allow refuses a second rating.
        ticket.feedback = { user: employee, rate, description };
      },
    ),
  };
}
