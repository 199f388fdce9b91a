import type { ComponentType } from 'react';

import type { GuideData } from '@/components/frame/GuideData';
import type { RequestStatus } from '@/config/requestStatus';
import type { SeenTicket } from '@/data/calls/tickets/changeTicket';
import type { ActionRecord } from '@/store/kit/createSliceKit';
import type { RequestTicketDetail } from '@/store/tickets/RequestTicketState';
import type { Category, TicketKindName } from '@/store/user/ticketFilter';

/**
 * A store asks, somebody answers for it, both see how it stands: five kinds of requests go the same way. What sets
 * one apart is said here and filled in by one file of `kinds/`. The screens take a kind, as in
 * `<TicketList kind={warehouse} />`, and never ask for its name.
 *
 * | Folder | What is in it |
 * |---|---|
 * | `kinds/` | The five descriptions (`warehouse.ts`). What the service does for each stands in `src/data/calls/tickets/` (`warehouseService.ts`): workers ask for it too |
 * | `list/` | `TicketList` with its filter, and the filter that has a screen of its own |
 * | `form/` | `TicketForm`, which writes a new request |
 * | `products/` | The products of an out-of-stock report: found by code or scanner, and listed in the form |
 * | `pickers/` | `CategoryPicker` takes a kind; `ContractorPicker` and `SuppliesPicker` serve all |
 * | `detail/` | `TicketDetail`: the request, its history, and what can be done with it |
 * | `steps/` | `EditDialog`, which `TicketDetail` opens; `ReceiveScreen` and `CompleteScreen` |
 * | `shared/` | What takes plain values, so that other services' tickets are drawn with it: cards, history rows, the forms of the steps, `comments/`, and in `hotline/` the products that the hotline sends to stores. Only `ofKinds/` knows the kinds: other features open them by it |
 *
 * Who changes a ticket does it through `useTicketActs`. An act resolves once it was done, and all screens that show the
 * ticket know of it by `ticketNews`, so it is what a `FormDialog` or `useSubmit` sends. After an edit, a rating or a
 * step, the detail closes with all that lies above it.
 */
export interface TicketKind {
  /** By this name the store keeps its list and filter (`ticketKinds`), and `ticketServiceOf` finds what the service does for it. */
  name: TicketKindName;
  /** What the service calls such a request: every action's permission is a verb before this word. */
  subject: string;
  guide: GuideData;
  /** The actions that open its screens. */
  opens: {
    form: () => ActionRecord;
    detail: (ticket: TicketDetailParams) => ActionRecord;
    receive: (step: TicketStepParams) => ActionRecord;
    complete: (step: TicketStepParams) => ActionRecord;
    categories: (picker: CategoryPickerParams) => ActionRecord;
  };

  list: {
    title: string;
    searchHint: string;
    /** What people often search for. */
    suggestions?: readonly string[];
    /** The tabs, besides the one for all. */
    statuses: readonly RequestStatus[];
    filterTitle: string;
    filtersByDay: boolean;
    /** Begins each filter anew, whatever the list is filtered by. */
    filterStartsEmpty?: boolean;
    /** Employees who look after the repairs of some stores work with this list. */
    hasMaintainers?: boolean;
    /** Whether the service has to allow a new request before the button for it is shown. */
    asksToCreate: boolean;
  };

  category: {
    /** The picker's title. */
    title: string;
    /** Said while none is chosen. */
    hint: string;
  };

  form: {
    title: string;
    /** How the form calls the category, and what it says when none was chosen. */
    categoryTitle: string;
    categoryHint: string;
    categoryMissing: string;
    needsPhoto: boolean;
    /** Photos of the phone's library keep their size; those of the camera never do. */
    keepsLibrarySize: boolean;
    /** One category of these requests is about a transfer, whose code is asked for. */
    hasTransferCode: boolean;
    /** Lists the products that it is about. */
    hasProducts: boolean;
  };
  /** The service's name for the priorities that such a request can have, where it has its own. */
  prioritySection?: string;

  detail: {
    title: string;
    /** Stands between who asks and who is asked. */
    addressing: string;
    /** Whether the place of an advertising material belongs to it. */
    hasPosition: boolean;
    /** Given where the head of the request tells its status too. */
    statusColorOf?: (db_status?: number | null) => string;
    /** Draws what follows the request itself, where that is more than its history. */
    Sections?: ComponentType<TicketSectionsProps>;
    /** Whether any action is offered at all, besides what the service allows. */
    mayAct: (ticket: Pick<RequestTicketDetail, 'db_status' | 'feedbacked' | 'apiPermissions'>) => boolean;
  };

  receive: {
    title: string;
    /** The category whose work takes material from the store, by its id. */
    suppliesFor?: number;
    /** A request that was rated before begins with that text as its note. */
    startsWithRating: boolean;
  };
  complete: {
    title: string;
    /** New photos of the camera are scaled down to fit into a square of this side. Those of the library keep their size. */
    photosWithin: number;
    /** Sent while no note was typed. */
    emptyNote?: string;
  };
  edit: {
    /** The dialog's title while the request waits, and once it was received. */
    title: string;
    plannedTitle: string;
  };
  rating: { question: string; button: string };
}

export interface TicketSectionsProps {
  ticket: RequestTicketDetail;
}

export interface TicketDetailParams {
  db_id: number;
  /** A notification that leads here brings its ids along; nothing reads them. */
  id?: number | string;
  notification_id?: number | string | null;
}

/** What a step needs to know of its ticket, whichever service it comes from. */
export interface TicketStepParams {
  request: SeenTicket & Partial<Pick<RequestTicketDetail, 'storeMaintenanceFeedback'>>;
  /** The ticket's detail, which closes together with the step once that is done; without it, only the step does. */
  key?: string;
}

export interface CategoryPickerParams {
  /** Gets the chosen category. The picker has gone back by then. */
  onSelected: (category: Category) => void;
}
