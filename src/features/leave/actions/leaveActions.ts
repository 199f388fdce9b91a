import type { GraphQLTaggedNode } from 'relay-runtime';

import { APPROVED, CANCELLED, DECLINED, FIRST_APPROVED, VERIFIED } from '@/config/leaveStatus';
import { Colors } from '@/config/theme/Colors';

import type { LeaveRequest, LeaveSide } from '../leaveQueries';
import {
  approve,
  cancelManaged,
  cancelOwn,
  decline,
  firstApprove,
  firstDecline,
  removeAttachment,
  uploadAttachment,
  verify,
} from './leaveMutations';

/** What moves on when somebody acts on a request. */
export type SeenRequest = Pick<
  LeaveRequest,
  'db_id' | 'db_status' | 'db_verify_status' | 'images' | 'apiPermissions'
>;

interface LeaveAction {
  /** Who is offered it. */
  side: LeaveSide;
  /** In a sheet of several. */
  name: string;
  /** On a button, and in the question whether it is meant. */
  buttonName: string;
  buttonColor: string;
  /** It is about the certificate, so it stands beside its photos and not among the decisions. */
  isAboutPhotos?: boolean;
  mutation: GraphQLTaggedNode;
  /** Whether the request, as it is now, shows that this was done to it; that sent photos are there is seen elsewhere. */
  isDone: (now: SeenRequest) => boolean;
}

const leadsTo =
  (status: number): LeaveAction['isDone'] =>
  ({ db_status }) =>
    db_status === status;

/** Tells photos from others by their addresses, less what a service may sign these with anew at each answer. */
export const photosOf = ({ images }: SeenRequest) => (images ?? []).map((address) => address.split('?')[0]!);

const table = {
  cancelStoreDateOffRequest: {
    side: 'own',
    name: 'Huỷ đơn xin phép',
    buttonName: 'Huỷ',
    buttonColor: Colors.red,
    mutation: cancelOwn,
    isDone: leadsTo(CANCELLED),
  },
  uploadAttachmentStoreDateOffRequest: {
    side: 'own',
    name: 'Xác thực đơn xin phép',
    buttonName: 'Xác thực',
    buttonColor: Colors.blue,
    isAboutPhotos: true,
    mutation: uploadAttachment,
    isDone: (now) => photosOf(now).length > 0,
  },
  manageCancelStoreDateOffRequest: {
    side: 'managed',
    name: 'Huỷ đơn xin phép',
    buttonName: 'Huỷ',
    buttonColor: Colors.red,
    mutation: cancelManaged,
    isDone: leadsTo(CANCELLED),
  },
  declineStoreDateOffRequest: {
    side: 'managed',
    name: 'Từ chối đơn xin phép',
    buttonName: 'Từ chối',
    buttonColor: Colors.grayIcon,
    mutation: decline,
    isDone: leadsTo(DECLINED),
  },
  approveStoreDateOffRequest: {
    side: 'managed',
    name: 'Chấp nhận đơn xin phép',
    buttonName: 'Chấp nhận',
    buttonColor: Colors.blue,
    mutation: approve,
    isDone: leadsTo(APPROVED),
  },
  verifyStoreDateOffRequest: {
    side: 'managed',
    name: 'Xác thực đơn xin phép',
    buttonName: 'Xác thực',
    buttonColor: Colors.blue,
    isAboutPhotos: true,
    mutation: verify,
    isDone: ({ db_verify_status }) => db_verify_status === VERIFIED,
  },
  removeAttachmentStoreDateOffRequest: {
    side: 'managed',
    name: 'Từ chối xác thực đơn xin phép',
    buttonName: 'Từ chối xác thực',
    buttonColor: Colors.red,
    isAboutPhotos: true,
    mutation: removeAttachment,
    isDone: (now) => photosOf(now).length === 0,
  },
  firstApproveStoreDateOffRequest: {
    side: 'managed',
    name: 'Duyệt lần 1 ',
    buttonName: 'Duyệt lần 1 ',
    buttonColor: Colors.blue,
    mutation: firstApprove,
    isDone: leadsTo(FIRST_APPROVED),
  },
  firstDeclineStoreDateOffRequest: {
    side: 'managed',
    name: 'Từ chối ',
    buttonName: 'Từ chối',
    buttonColor: Colors.red,
    mutation: firstDecline,
    isDone: leadsTo(DECLINED),
  },
} satisfies Record<string, LeaveAction>;

export type LeaveActionName = keyof typeof table;

/** Everything that can be done with a leave request, by the names under which the service grants it. */
export const leaveActions: Record<LeaveActionName, LeaveAction> = table;

type Granted = Pick<LeaveRequest, 'apiPermissions'>;

/** What the service lets this side do with a request now, in the service's order. */
export const actionsOn = ({ apiPermissions }: Granted, side: LeaveSide) =>
  (apiPermissions ?? []).filter(
    (name): name is LeaveActionName => leaveActions[name as LeaveActionName]?.side === side,
  );

export const mayDo = (request: Granted, name: LeaveActionName) =>
  request.apiPermissions?.includes(name) ?? false;
