/*
 * Drives the manager's calendar and the screens it leads to against a fake backend, through taps
 * and visible texts. Tests change the backend's shifts directly to play a colleague who approves
 * at the same moment, or make an operation fail by its name to play a bad network. Then they look
 * at two things: what the screens show, and which calls with which variables reached the backend.
 * The date is fixed before each test, because the marked day, its label and the month in the title
 * depend on it.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { ABSENT, COMPLETED, shiftsOf } from '../../../../backend/features/shifts/createShifts';
import { openScreen } from '../../../../jest/openScreen';
import { leaveAndReturn } from '../../../../jest/phone';
import { setToday } from '../../../../jest/setToday';
import { withBackend } from '../../../../jest/withBackend';

// With today at 4 March 2026, the shifts of 3 March are yesterday's and lie in the month the
// calendar opens with.
beforeEach(() => setToday('2026-03-04T09:00:00'));
afterEach(() => jest.useRealTimers());

/**
 * The backend counts calls and plans failures by these operation names, so they must match the
 * names in the graphql documents letter for letter, odd spelling included.
 */
const MONTH = 'WorkingShiftCalendarManagerScreenQuery';
const DAY = 'HistoryDetailWorkingShiftScreenQuery';
const APPROVAL = 'CompleteStoreUserWokringShiftMutation';

/** Yesterday two pharmacists forgot to record their shifts, and asked their manager to confirm them. */
const yesterday = /^thứ ba, 3 tháng 3: /;

describe('the manager of a store', () => {
  const current = withBackend('storeManager');
  // Variables of the latest call of an operation, or undefined if there was none.
  const asked = (operation: string) => current.backend.calls(operation).at(-1)?.variables;

  // Reads the backend's world anew at each call. Tests write to the shifts it returns, and the
  // screens are expected to see that at their next load. Once a shift is COMPLETED it drops out of
  // the result, so a test that needs it later must keep hold of it.
  const waitingShifts = () => {
    const { world } = current.backend;
    return world.employees
      .filter(({ role, stores }) => role === 'pharmacist' && stores[0] === world.stores[0])
      .flatMap(shiftsOf(world))
      .filter(({ working_date, db_status }) => working_date === '2026-03-03' && db_status !== COMPLETED);
  };

  async function openDay() {
    const app = await openScreen('WorkingShiftCalendarManagerScreen');
    await app.tap(yesterday);
    // The two labels differ in one capital: "Xác nhận" is the button on the card, "Xác Nhận" the
    // one that sends the reason.
    async function approve(reason: string) {
      await app.tap('Xác nhận');
      await app.type('Nhập lý do', reason);
      await app.tap('Xác Nhận');
    }
    return { app, approve };
  }

  test('approves a shift for a reason; its card and the calendar follow', async () => {
    const { app, approve } = await openDay();
    // Two blanks are no reason. The input stays open after the refusal, which is why the next
    // lines type and send without tapping the card's button again.
    await approve('  ');
    await app.see('Bạn phải nhập lý do');
    await app.type('Nhập lý do', 'Đã xem camera ');
    await app.tap('Xác Nhận');
    await app.see('Hoàn thành');
    // The reason goes out as typed, with its blank at the end.
    expect(asked(APPROVAL)).toMatchObject({ description: 'Đã xem camera ' });
    // The answer says nothing of what the employee wrote.
    expect(screen.getAllByText('Em có đi làm nhưng quên chấm công')).toHaveLength(2);

    // This approves the second of the two shifts. With both complete, nothing of that day is
    // waiting, so the calendar, which asks with requesting 1, has no mark left for it.
    await approve('Đã xem camera');
    await waitFor(() => expect(screen.getAllByText('Hoàn thành')).toHaveLength(2));
    await app.goBack();
    await app.see('03, 2026');
    await app.gone(yesterday);
  });

  test('sees what a colleague has approved while the phone was put away', async () => {
    const app = await openScreen('WorkingShiftCalendarManagerScreen');
    await app.see(yesterday);
    // The open screen gets no word of this change; coming back to the app has to make it load
    // again.
    waitingShifts().forEach((shift) => Object.assign(shift, { db_status: COMPLETED }));
    await leaveAndReturn(() => setToday('2026-03-04T11:00:00'));
    await app.gone(yesterday);
  });

  test('sees how things stand now when the same filter is applied again', async () => {
    const app = await openScreen('WorkingShiftCalendarManagerScreen');
    await app.see(yesterday);
    waitingShifts().forEach((shift) => Object.assign(shift, { db_status: COMPLETED }));
    await app.tap('Bộ lọc');
    // The variables are the same as before, so a changed query can't be what brings the new state:
    // applying the filter must itself renew the rows.
    await app.tap('Áp dụng bộ lọc');
    await app.gone(yesterday);
  });

  test('no longer sees in the calendar what a colleague turns out to have approved', async () => {
    const app = await openScreen('WorkingShiftCalendarManagerScreen');
    await app.see(yesterday);
    waitingShifts().forEach((shift) => Object.assign(shift, { db_status: COMPLETED }));
    // The calendar still counts waiting shifts here, while the day loads none. That difference
    // makes the day's screen tell the news, and the calendar behind it renews.
    await app.tap(yesterday);
    await app.see('03-03-2026');
    await app.see('Bạn không có ca làm việc');
    await app.goBack();
    await app.see('03, 2026');
    await app.gone(yesterday);
  });

  test('approves once, though the answer gets lost', async () => {
    // Just the first approval loses its answer. The app must find out by looking at the shift that
    // it went through, and neither send it again nor show a message.
    current.backend.fail(APPROVAL, 'lost', 1);
    const { app, approve } = await openDay();
    await approve('Đã xem camera');
    await app.see('Hoàn thành');
    expect(app.sees('Thông báo')).toBe(false);
    expect(current.backend.calls(APPROVAL)).toHaveLength(1);
  });

  test('knows its own approval again when the network went with the answer', async () => {
    const { backend } = current;
    const { app, approve } = await openDay();
    await app.see('Xác nhận');
    let reason: string | null = null;
    // The setter runs at the moment the backend stores the reason, and from then on the query for
    // the shift's present state fails. So the approval is stored, its answer is lost and the check
    // afterwards is offline too. The getter hands the stored reason back, by which the second try
    // can recognise it.
    Object.defineProperty(waitingShifts().at(-1), 'confirmed_reason', {
      get: () => reason,
      set: (given: string) => {
        reason = given;
        backend.fail('StaffShiftNowQuery', 'offline');
      },
    });
    backend.fail(APPROVAL, 'lost', 1);
    await approve('Đã xem camera');
    await app.see(/chưa rõ đã gửi được hay chưa/);
    await app.tap('Đóng');
    await app.gone('Xác nhận');
    backend.mend();
    // The second try finds a shift that no longer waits and carries the same reason, so it reports
    // success while the count of calls stays at one.
    await app.tap('Xác Nhận');
    await app.see('Đã xác nhận ca làm việc');
    expect(backend.calls(APPROVAL)).toHaveLength(1);
  });

  test('sends nothing when another manager was faster, and sees how the shift stands', async () => {
    const { app, approve } = await openDay();
    // The card must be loaded as waiting before the backend changes, or there would be no button
    // to tap.
    await app.see('Xác nhận');
    for (const shift of waitingShifts()) shift.db_status = COMPLETED;
    await approve('Đã xem camera');
    await app.see(/không còn chờ xác nhận/);
    await app.tap('Đóng');
    await app.see('Hoàn thành');
    // The present state is looked up before anything is sent, and a shift that no longer waits
    // ends the attempt there.
    expect(current.backend.calls(APPROVAL)).toEqual([]);
  });

  // ABSENT leaves the shift waiting, so the approval goes out and its success takes the shift out
  // of the "Absent" filter. COMPLETED plays the faster colleague. In both cases the card vanishes,
  // and the message must be seen nevertheless.
  test.each([
    ['says so when it has approved it', ABSENT, 'Đã xác nhận ca làm việc'],
    ['claims nothing when another manager was faster', COMPLETED, /không còn chờ xác nhận/],
  ])('loses a shift that no longer fits the filter, and %s', async (_, status, message) => {
    const [first] = waitingShifts();
    const app = await openScreen('HistoryDetailWorkingShiftScreen', {
      date: { dateString: '2026-03-03' },
      filterData: { employee: first!.user, statusSelected: { id: '4', value: 'Absent', label: 'Vắng mặt' } },
    });
    await app.tap('Xác nhận');
    first!.db_status = status;
    await app.type('Nhập lý do', 'Đã xem camera');
    await app.tap('Xác Nhận');
    await app.see(message);
    await app.tap(/^(Đóng|OK)$/);
    await app.see('Bạn không có ca làm việc');
    // Once closed, the notice must not come up a second time.
    expect(app.sees('Đã xác nhận ca làm việc')).toBe(false);
  });

  test('finds what waits in a marked day, also after the filter was cleared', async () => {
    const app = await openScreen('WorkingShiftCalendarManagerScreen');
    await app.tap('Bộ lọc');
    await app.tap('Xoá hết');
    await app.tap(yesterday);
    await app.see('Xác nhận');
    // A cleared filter is null, from which variablesOf still makes requesting 1. The lower bound
    // excludes its own day, so 3 March is asked for with 2 March.
    expect(asked(DAY)).toMatchObject({ requesting: 1, working_date_greater_than: '2026-03-02' });
  });

  test('sees no marks of the old filter when the new one fails to load, and can try again', async () => {
    const app = await openScreen('WorkingShiftCalendarManagerScreen');
    await app.see(yesterday);
    // Fails one load, so that "Thử lại" gets through with the new filter.
    current.backend.fail(MONTH, 'offline', 1);
    await app.tap('Bộ lọc');
    await app.tap('Vắng mặt');
    await app.tap('Áp dụng bộ lọc');
    await app.see('Thử lại');
    expect(app.sees(yesterday)).toBe(false);
    await app.tap('Thử lại');
    await app.see(yesterday);
    expect(asked(MONTH)).toMatchObject({ status: 'Absent' });
    expect(screen.getByLabelText('Bộ lọc')).toHaveAccessibilityValue({ text: 'đang lọc' });
  });

  // "6099" and 6099 must lead to the same shift, whereas "abc" gives no number and must end in the
  // text for a shift not found.
  test.each([
    ['as a text', (id: number) => String(id), 'Xác nhận'],
    ['without a number', () => 'abc', 'Không tìm thấy ca làm việc'],
  ])('opens the shift of a notification that names it %s', async (_, write, seen) => {
    await openScreen('DetailWorkingShiftManagerScreen', { db_id: write(waitingShifts()[0]!.db_id) });
    await screen.findByText(seen);
    expect(screen.getAllByText(seen)).toHaveLength(1);
  });

  test('says of which day a notified shift is', async () => {
    const [shift] = waitingShifts();
    const app = await openScreen('DetailWorkingShiftManagerScreen', { db_id: shift!.db_id });
    // Turns "2026-03-03" into "03-03-2026", as the heading writes it.
    await app.see(shift!.working_date.split('-').reverse().join('-'));
  });
});

describe('the manager of fifteen stores', () => {
  const current = withBackend('areaManager');

  test('sees all days of a month that comes in many pages', async () => {
    // On its last day, no day of February 2026 is still to come, and all 28 must have a label with
    // a count of two digits.
    setToday('2026-02-28T09:00:00');
    const app = await openScreen('WorkingShiftCalendarManagerScreen');
    await app.tap('Bộ lọc');
    fireEvent.press(await screen.findByText('Ca yêu cầu cần duyệt'));
    await app.tap('Áp dụng bộ lọc');
    await waitFor(() => expect(screen.getAllByLabelText(/ tháng 2(, hôm nay)?: \d\d ca, /)).toHaveLength(28));
    // The screen first loads with requesting 1; those calls are left out, so that the pages of the
    // new filter are counted alone.
    const pages = current.backend.calls(MONTH).filter(({ variables }) => variables.requesting === 0);
    expect(pages.map(({ variables }) => variables.page)).toEqual([1, 2, 3, 4, 5]);
  });
});
