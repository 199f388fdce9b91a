/*
 * Answers the queries and mutations for leave, both for employees and for their managers. A new
 * request passes the checks in apply and goes to leave.add. A later step goes through action,
 * which finds the request, asks rightsOn whether the caller may take that step now, makes the
 * change and then sends the notifications. The mutation names double as names of rights, so they
 * must match those in leaveRights. Requests are the live objects that leaveOf keeps, so a change
 * shows in later queries at once.
 */
import dayjs from 'dayjs';

import {
  APPROVED,
  CANCELLED,
  DECLINED,
  FIRST_APPROVED,
  leaveStatuses,
  NEED_VERIFY,
  VERIFIED,
  verifyStatuses,
  VERIFYING,
} from '../../../src/config/leaveStatus';
import { defineFeature, type Call } from '../../defineFeature';
import { pageFrom1, Refusal } from '../../replies';
import type { Employee } from '../../world/employees';
import { profileFields } from '../account/people';
import { notificationsOf } from '../notifications/notificationsOf';
import { isOpen, leaveOf, leaveTypes, TIME, type LeaveRequest } from './createLeave';
import { MANAGE, managers, manages, rightsOn } from './leaveRights';

interface Page {
  id?: number | null;
  page?: number | null;
  limit?: number | null;
}

interface Search extends Page {
  employee_id_like?: string | null;
  status?: string | null;
  verify_status?: string | null;
  date_off_greater_than_equal?: string | null;
  date_off_less_than_equal?: string | null;
}

interface Application {
  start_date: string;
  end_date?: string | null;
  description?: string | null;
  emergency_phone?: string | null;
  person_in_charge?: number | null;
}

/** A certificate comes later than the illness, but not much later. */
const DAYS_BACK = 30;

/** By these numbers the app knows which screen shows a request. */
const [FOR_MANAGER, FOR_EMPLOYEE] = [3, 4];

/**
 * Compares text, which gives the order in time because TIME puts the largest unit first and pads
 * its numbers.
 */
const latestFirst = (a: LeaveRequest, b: LeaveRequest) => b.created_at.localeCompare(a.created_at);
const nameOf = (statuses: readonly { value: number; name: string }[], wanted: number) =>
  statuses.find(({ value }) => value === wanted)?.name;
const labelOf = ({ db_status }: LeaveRequest) =>
  leaveStatuses.find(({ value }) => value === db_status)?.label ?? '';
const inWords = (day: string) => dayjs(day).format('DD-MM-YYYY');
const includes = (text: string, part?: string | null) =>
  text.toLowerCase().includes((part ?? '').trim().toLowerCase());

export default defineFeature((world) => {
  const leave = leaveOf(world);
  const today = () => world.now().format('YYYY-MM-DD');

  // Copies the list first, since sort works in place and requestsOf hands out the very list that
  // is kept.
  const ownRequests = (employee: Employee) => [...leave.requestsOf(employee)].sort(latestFirst);
  const managedRequests = (manager: Employee) =>
    world.employees
      .filter((employee) => manages(manager, employee))
      .flatMap(leave.requestsOf)
      .sort(latestFirst);

  // Does nothing without a reader, as approverOf finds nobody for an employee whom no one manages.
  // The reader also decides the screen: the owner of the request gets FOR_EMPLOYEE, anyone else
  // FOR_MANAGER.
  function tell(reader: Employee | undefined, title: string, request: LeaveRequest) {
    const { user, start_date_off, end_date_off, db_id } = request;
    if (!reader) return;
    notificationsOf(world).send(reader, {
      title,
      content: `${user.name}: ${inWords(start_date_off)} đến ${inWords(end_date_off)}`,
      data: { action_type: reader === user ? FOR_EMPLOYEE : FOR_MANAGER, action_id: db_id },
    });
  }

  /** Who has to do something about the request next. */
  const approverOf = ({ user, db_status }: LeaveRequest) =>
    world.employees.find(
      (employee) =>
        manages(employee, user) && (db_status !== FIRST_APPROVED || employee.role === 'areaManager'),
    );

  function checkManager({ permissions }: Call) {
    if (!permissions.includes(MANAGE)) throw new Refusal('Bạn không có quyền xét duyệt đơn nghỉ phép', 403);
  }

  // Files a request for user, where by is the manager if someone else files it. The checks run
  // before leave.add, which takes the days off the balance, so a refusal leaves nothing behind. A
  // request filed by a manager starts as NEW too, but the notification goes to the employee
  // instead of the approver.
  function apply(user: Employee, typeId: number, application: Application, by = user) {
    const { start_date, description, emergency_phone, person_in_charge } = application;
    // Leave of a single day needs no end date.
    const end_date = application.end_date ?? start_date;
    const [start, end] = [dayjs(start_date), dayjs(end_date)];
    const type = leaveTypes.find(({ db_id }) => db_id === typeId);
    const whose = user === by ? 'Bạn' : user.name;

    if (!type) throw new Refusal('Vui lòng chọn loại nghỉ phép');
    if (!start.isValid() || !end.isValid()) throw new Refusal('Ngày nghỉ không đúng');
    // Compares text, so both dates have to come as YYYY-MM-DD.
    if (end_date < start_date) throw new Refusal('Ngày kết thúc phải sau ngày bắt đầu');
    // A start exactly 30 days ago still passes; 31 days ago doesn't.
    if (start.isBefore(dayjs(today()).subtract(DAYS_BACK, 'day'))) {
      throw new Refusal(`Chỉ gửi được đơn cho ngày nghỉ trong ${DAYS_BACK} ngày gần đây`);
    }
    // Both ends count: open leave from the 10th to the 12th clashes with leave from the 12th to
    // the 14th, but not with leave that starts on the 13th. Declined and cancelled requests don't
    // block their days.
    const overlapping = (employee: Employee) =>
      leave
        .requestsOf(employee)
        .find(
          (request) =>
            isOpen(request) && request.start_date_off <= end_date && request.end_date_off >= start_date,
        );
    const other = overlapping(user);
    if (other) {
      const days = `${inWords(other.start_date_off)} đến ${inWords(other.end_date_off)}`;
      throw new Refusal(`${whose} đã có đơn nghỉ từ ${days}`);
    }
    // The 10th to the 12th is a difference of 2 and so 3 days, which a balance of 2 doesn't cover.
    // Other types take nothing off the balance, so they pass.
    if (type.isAnnual && end.diff(start, 'day') + 1 > user.remain_leave) {
      throw new Refusal(`${whose} chỉ còn ${user.remain_leave} ngày phép năm`);
    }
    // An ID that belongs to nobody counts as no substitute and isn't refused.
    const substitute = world.employees.find(({ db_id }) => db_id === person_in_charge) ?? null;
    if (substitute === user) throw new Refusal('Người thay thế phải là một đồng nghiệp khác');
    if (substitute && overlapping(substitute)) {
      throw new Refusal(`${substitute.name} cũng nghỉ trong những ngày này`);
    }
    const request = leave.add({
      user,
      type,
      start,
      end,
      description: description ?? '',
      phone: emergency_phone || null,
      substitute,
    });
    if (user === by) tell(approverOf(request), 'Có đơn nghỉ phép chờ duyệt', request);
    else tell(user, 'Quản lý đã gửi đơn nghỉ phép cho bạn', request);
    return request;
  }

  /** An action on a request, which the service grants to some, and only as long as it makes sense. */
  const action =
    (name: string, change: (request: LeaveRequest, photos: string[]) => void, news: string) =>
    ({ request: id }: { request: number }, { employee, files }: Call) => {
      // Request numbers start from the owner's db_id times 1000, so 7012 leads to employee 7. This
      // must change together with the numbering in createLeave, and it needs fewer than 1000
      // requests per person.
      const owner = world.employees.find(({ db_id }) => db_id === Math.floor(id / 1000));
      const request = owner && leave.requestsOf(owner).find(({ db_id }) => db_id === id);
      // Someone else's request gets the same answer as a missing one, unless the caller manages
      // its owner.
      if (!request || (owner !== employee && !manages(employee, owner))) {
        throw new Refusal('Không tìm thấy đơn nghỉ phép');
      }
      if (!rightsOn(request, employee, today()).includes(name)) {
        throw new Refusal(`Đơn đang ở trạng thái "${labelOf(request)}", không thực hiện được thao tác này`);
      }
      // Comes before the notifications because approverOf reads the new state: after a first
      // approval it looks for the area manager. If the change itself refuses, nobody is told.
      change(
        request,
        files.map(({ url }) => url),
      );
      tell(owner === employee ? approverOf(request) : owner, news, request);
      if (request.db_status === FIRST_APPROVED && owner !== employee) {
        tell(approverOf(request), 'Có đơn nghỉ phép chờ duyệt lần 2', request);
      }
      return request;
    };

  // Sets just the state, since leave.add has already taken the days off.
  const take = (db_status: number) => (request: LeaveRequest) => void (request.db_status = db_status);
  // Declining and cancelling go through leave.end because they also give the days back.
  const end = (db_status: number) => (request: LeaveRequest) => leave.end(request, db_status);

  function attach(request: LeaveRequest, photos: string[]) {
    if (photos.length === 0) throw new Refusal('Vui lòng thêm ảnh giấy chứng nhận');
    Object.assign(request, { images: photos, db_verify_status: VERIFYING });
  }
  // New photos replace the old ones; without new ones, those already attached must do. In
  // contrast, attach insists on new photos.
  function verify(request: LeaveRequest, photos: string[]) {
    if (photos.length > 0) request.images = photos;
    if (request.images.length === 0) throw new Refusal('Đơn chưa có ảnh giấy chứng nhận');
    Object.assign(request, { db_verify_status: VERIFIED, verified_at: world.now().format(TIME) });
  }
  // Going back to NEED_VERIFY is what gives the owner the right to upload again.
  function detach(request: LeaveRequest) {
    Object.assign(request, { images: [], db_verify_status: NEED_VERIFY, verified_at: null });
  }

  return {
    query: {
      storeDateOffRequest: ({ id, page, limit }: Page, { employee }) =>
        pageFrom1(
          ownRequests(employee).filter(({ db_id }) => id == null || db_id === id),
          page,
          limit,
        ),
      manageStoreDateOffRequest(search: Search, call) {
        checkManager(call);
        const { date_off_greater_than_equal: from, date_off_less_than_equal: to } = search;
        // Finds leave that touches the range, not just leave inside it: a search from the 10th to
        // the 20th also finds the 8th to the 10th. The two status filters come as names, so nameOf
        // translates the stored numbers before they are compared.
        const found = managedRequests(call.employee).filter(
          (request) =>
            (search.id == null || request.db_id === search.id) &&
            includes(request.user.employee_id, search.employee_id_like) &&
            (!search.status || nameOf(leaveStatuses, request.db_status) === search.status) &&
            (!search.verify_status ||
              nameOf(verifyStatuses, request.db_verify_status) === search.verify_status) &&
            request.end_date_off >= (from ?? '') &&
            request.start_date_off <= (to ?? '9999'),
        );
        return pageFrom1(found, search.page, search.limit);
      },
      storeDateOffType: () => leaveTypes,
    },
    mutation: {
      createStoreDateOffRequest: (
        { type_id, ...application }: Application & { type_id: number },
        { employee },
      ) => apply(employee, type_id, application),
      manageCreateStoreDateOffRequest(
        { type, employee: id, ...application }: Application & { type: number; employee: number },
        call,
      ) {
        checkManager(call);
        const user = world.employees.find(({ db_id }) => db_id === id);
        // Nobody outranks themselves, so managers can't file their own leave this way.
        if (!user || !manages(call.employee, user)) throw new Refusal('Bạn không quản lý nhân viên này');
        return apply(user, type, application, call.employee);
      },
      ...Object.fromEntries(
        (
          [
            ['cancelStoreDateOffRequest', end(CANCELLED), 'Nhân viên đã huỷ đơn nghỉ phép'],
            ['uploadAttachmentStoreDateOffRequest', attach, 'Có ảnh xác thực nghỉ phép mới'],
            ['manageCancelStoreDateOffRequest', end(CANCELLED), 'Đơn nghỉ phép đã bị huỷ'],
            ['declineStoreDateOffRequest', end(DECLINED), 'Đơn nghỉ phép bị từ chối'],
            ['approveStoreDateOffRequest', take(APPROVED), 'Đơn nghỉ phép đã được duyệt'],
            ['verifyStoreDateOffRequest', verify, 'Đơn nghỉ phép đã được xác thực'],
            ['removeAttachmentStoreDateOffRequest', detach, 'Ảnh xác thực nghỉ phép bị từ chối'],
            ['firstApproveStoreDateOffRequest', take(FIRST_APPROVED), 'Đơn nghỉ phép đã được duyệt lần 1'],
            ['firstDeclineStoreDateOffRequest', end(DECLINED), 'Đơn nghỉ phép bị từ chối'],
          ] as const
        ).map(([name, change, news]) => [name, action(name, change, news)]),
      ),
    },
    types: {
      StoreDateOffRequest: {
        status: labelOf,
        // Worked out for whoever asks, so the owner and a manager see different actions on the
        // same request.
        apiPermissions: (request: LeaveRequest, _, { employee }) => rightsOn(request, employee, today()),
      },
      AppErpUser: { gender: profileFields.gender },
      User: { remain_leave_last_year: leave.lastYearOf },
    },
    permissions: { [MANAGE]: managers },
  };
});
