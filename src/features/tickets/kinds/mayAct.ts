import type { TicketKind } from '../TicketKind';

type MayAct = TicketKind['detail']['mayAct'];

const CANCELLED = 3;

/** Nothing is left to do with a ticket that was cancelled or rated. */
export const unlessClosed: MayAct = ({ db_status, feedbacked }) => db_status !== CANCELLED && !feedbacked;

/** The hotline's tickets offer their actions to those alone who may rate them. */
export const ifMayRate: MayAct = ({ apiPermissions }) =>
  apiPermissions?.includes('feedbackStoreSupportHotlineRequest') ?? false;
