/*
 * Drives the daily checklist and the campaign screens through taps and visible texts, against a
 * test backend whose world can be changed behind the app's back. Most cases follow one pattern:
 * bring a task to a certain state, disturb the network or let a colleague act, then compare what
 * the screen says with what the backend holds. The clock is set before each test, because the
 * checklist shows the tasks of the current day. Changes to the world have to come after the screen
 * has loaded when a test is about outdated data, and failures have to be set up before the tap
 * that runs into them.
 */
import { act, screen, waitFor } from '@testing-library/react-native';

import { STORE_TASK } from '@/config/campaignStatus';
import { holdsUnsaved } from '@/navigation/useConfirmLeave';
import { actions } from '@/store/actions';

import { campaignsOf } from '../../../backend/features/campaigns/createCampaigns';
import { dailyTasksOf } from '../../../backend/features/campaigns/createDailyTasks';
import { openScreen } from '../../../jest/openScreen';
import { givePhotos, loseNetworkAfter, photoPicker } from '../../../jest/phone';
import { setToday } from '../../../jest/setToday';
import { withBackend } from '../../../jest/withBackend';

// A morning in Vietnam is the same day everywhere.
beforeEach(() => setToday('2026-03-04T10:00:00+07:00'));
const current = withBackend();
const UPLOAD = 'POST /upload-service/upload/images';
/**
 * This is the checklist's route. Campaign tasks are completed under /campain instead, so counting
 * these calls leaves them out.
 */
const COMPLETE = 'PATCH /checklist/store-tasks/:uid/complete';

/**
 * This task demands a photo, which the first test relies on when it taps 'Hoàn thành' without one.
 */
const needed = /Ghi nhiệt độ tủ mát buổi chiều/;

test('a photo that did not get through waits with its task, over a change of the day, and completes nothing', async () => {
  const { world } = current.backend;
  const app = await openScreen('CHECK_LIST_SCREEN');
  await app.see('Hoàn thành 1/6');
  await app.tap(needed);
  await app.tap('Hoàn thành');
  await app.see('Bạn phải đăng ít nhất 1 hình ảnh');
  await app.tap('OK');
  // One upload fails, so the later tap on 'Tải lại ảnh' gets through without the backend being
  // mended.
  current.backend.fail(UPLOAD, 500, 1);
  givePhotos('fridge.jpg');
  await app.tap('Thêm hình');
  await app.tap('Đóng');
  await app.type('Nhập ghi chú', '5 độ');
  await app.tap('Hoàn thành');
  await app.see(/1 ảnh chưa tải lên được/);
  await app.tap('OK');
  // As long as a photo has no address, no completion may be sent.
  expect(current.backend.calls(COMPLETE)).toHaveLength(0);

  // The calendar's days are tapped by their two digits, here 03 and 04.
  const [yesterday, today] = [world.now().subtract(1, 'day'), world.now()].map((day) => day.format('DD'));
  await app.tap(yesterday!);
  // Yesterday's count differs from today's 1/6, so seeing 5/6 proves that the other day is really
  // shown.
  await app.see('Hoàn thành 5/6');
  await app.tap(today!);
  await app.tap('Tải lại ảnh');
  await app.see('Xem ảnh 1');
  await app.gone('Đang tải ảnh lên');
  // The reply to the completion gets lost, yet the count has to rise from 1/6 to 2/6.
  current.backend.fail(COMPLETE, 'lost', 1);
  await app.tap('Hoàn thành');
  await app.tap('OK');
  await app.see('Hoàn thành 2/6');
  const task = dailyTasksOf(world)
    .ofStore(world.now().format('YYYY-MM-DD'), world.stores[0]!, 'store')
    .find(({ name }) => needed.test(name));
  // The file name begins with the store code and the employee id, as DailyTasks builds it. The
  // list must hold exactly one address, so the failed first attempt may not leave a second.
  expect(task).toMatchObject({ note: '5 độ', images: [expect.stringContaining('HCM001-10001-')] });
});

test('a task waits for the photos that are still being scaled', async () => {
  const app = await openScreen('CHECK_LIST_SCREEN');
  await app.tap(needed);
  let finish = () => {};
  // The promise stays pending until finish is called, which lets the test look at the state both
  // during and after the scaling.
  const scaled = new Promise<[]>((resolve) => (finish = () => resolve([])));
  // The picker passes its promise to the busy callback it was given. One entry has to stand in the
  // store until that promise settles.
  photoPicker.takePhoto.mockImplementationOnce(async ({ busy } = {}) => busy!(scaled));
  await app.tap('Thêm hình');
  expect(app.store.getState().app.busy).toHaveLength(1);
  await act(async () => finish());
  expect(app.store.getState().app.busy).toHaveLength(0);
});

test('a photo that was taken back on its way proves nothing', async () => {
  const app = await openScreen('CHECK_LIST_SCREEN');
  await app.tap(/Sắp xếp hàng khuyến mãi/);
  // The delay keeps the first upload under way while its photo is removed and another is taken.
  current.backend.fail(UPLOAD, { delay: 500 }, 1);
  givePhotos('blurred.jpg');
  await app.tap('Thêm hình');
  await app.see('Đang tải ảnh lên');
  await app.tap('Xoá ảnh');
  givePhotos('sharp.jpg');
  await app.tap('Thêm hình');
  await app.see('Xem ảnh 1');
  await app.gone('Đang tải ảnh lên');
  await app.tap('Hoàn thành');
  await app.see('Cập nhật thành công');
  const [sent] = current.backend.calls(COMPLETE);
  // toMatchObject also compares the length of arrays, so a late answer for the removed photo may
  // not add a second address.
  expect(sent?.variables).toMatchObject({ images: [expect.any(String)] });
});

test('an answer that names an error completes nothing, whatever its status', async () => {
  const app = await openScreen('CHECK_LIST_SCREEN');
  await app.tap(/Sắp xếp hàng khuyến mãi/);
  await app.type('Nhập ghi chú', 'Đủ hàng');
  const reach = global.fetch;
  // The HTTP status will be 200 while the body carries code 400, so the app has to read the body
  // to notice the refusal.
  const refusal = JSON.stringify({ meta: { code: 400, message: 'Công việc đã hết hạn' } });
  // Only the completion gets this answer; other calls go on to the fetch that was in place before.
  global.fetch = async (address, options) =>
    String(address).endsWith('/complete')
      ? ({ status: 200, text: async () => refusal } as Response)
      : reach(address, options);
  await app.tap('Hoàn thành');
  await app.see('Công việc đã hết hạn');
  expect(app.sees('Cập nhật thành công')).toBe(false);
  await app.tap('Đóng');
  // The typed note has to survive the refusal, so that the employee need not write it again.
  expect(screen.getByDisplayValue('Đủ hàng')).toBeOnTheScreen();
});

test('completing one task of a campaign keeps the photos of the others', async () => {
  const [campaign] = campaignsOf(current.backend.world);
  const app = await openScreen('DETAIL_CAMPAIN_SCREEN', { uid: campaign!.uid });
  await app.see('#1 Chụp kệ đầu quầy');
  // A task that has a photo no longer offers 'Thêm hình', so the second round lands on the other
  // task.
  for (const photo of ['first.jpg', 'third.jpg']) {
    givePhotos(photo);
    const [free] = screen.getAllByText('Thêm hình');
    expect(free).toBeDefined();
    await app.tap('Thêm hình');
    await app.tap('Thư viện');
    await app.see('Đã tải ảnh thành công');
    await app.tap('OK');
  }
  expect(screen.queryAllByText('Thêm hình')).toHaveLength(0);
  await app.tap('Hoàn thành');
  await app.see('Cập nhật thành công');
  // Two tasks were given a photo but one was completed: the third has its photo at the backend,
  // while the first one's exists on the screen alone.
  const [first, , third] = campaign!.tasks;
  expect(third!.images).toHaveLength(1);
  expect(first!.images).toHaveLength(0);
  await app.tap('OK');
  await app.see('Xoá ảnh');
  await app.goBack();
  // The first task's photo would be lost on leaving, so the app asks; after 'Hủy' the photo must
  // still be there.
  await app.see(/chưa chạm "Hoàn thành" sẽ mất/);
  await app.tap('Hủy');
  await app.see('Xoá ảnh');
});

test('a list that loads again while a task is completed shows what colleagues have done to the others', async () => {
  const [campaign] = campaignsOf(current.backend.world);
  const { tasks, uid } = campaign!;
  // The arguments are read before splice clears the array, which leaves the first and third task.
  // The array is changed in place, so whoever holds it sees two tasks.
  tasks.splice(0, Infinity, tasks[0]!, tasks[2]!);
  const app = await openScreen('DETAIL_CAMPAIN_SCREEN', { uid });
  givePhotos('shelf.jpg');
  await app.tap('Thêm hình');
  await app.tap('Thư viện');
  await app.tap('OK');
  // A colleague completes the first task after the screen has loaded it as open.
  Object.assign(tasks[0]!, { status: STORE_TASK.COMPLETED, images: ['https://x/old.png'] });
  // With half a second of delay, the reload is still running when the other task is completed.
  current.backend.fail('GET /campain/campaigns/:uid/store-tasks', { delay: 500 }, 1);
  // Pulling down has no text to tap, so the handler is called through the list's props.
  act(() => screen.getByTestId('paged-list').props.refreshControl.props.onRefresh());
  await app.tap('Hoàn thành');
  await app.tap('OK');
  // The button has to go from both tasks, so the colleague's completion must show although reload
  // and completion overlap.
  await app.gone('Hoàn thành');
});

test('a completed task may be corrected, and a colleague’s needs no more photos', async () => {
  const [campaign] = campaignsOf(current.backend.world);
  const { tasks, uid } = campaign!;
  const done = { status: STORE_TASK.COMPLETED, images: ['https://x/old.png'] };
  tasks.forEach((task) => Object.assign(task, done));
  const openWithPhoto = async () => {
    const app = await openScreen('DETAIL_CAMPAIN_SCREEN', { uid });
    givePhotos('new.jpg');
    // The button's wording differs between tasks, and one that is being corrected already has a
    // photo.
    await app.tap(/Thêm (ảnh|hình)/);
    await app.tap('Thư viện');
    await app.tap('OK');
    return app;
  };

  tasks[0]!.mayBeCorrected = true;
  const corrected = await openWithPhoto();
  await corrected.tap('Hoàn thành');
  await corrected.see('Cập nhật thành công');
  await corrected.tap('OK');
  // A correction sends the old photo along with the new one: one stored before and one added make
  // two.
  expect(tasks[0]!.images).toHaveLength(2);

  tasks[0]!.status = STORE_TASK.OPEN;
  const app = await openWithPhoto();
  // The task was open when the screen loaded it and is completed by someone else before the tap.
  Object.assign(tasks[0]!, done);
  await app.tap('Hoàn thành');
  await app.see(/đã được hoàn thành trước đó, bạn không cần gửi nữa/);
  await app.tap('Đóng');
  await app.goBack();
  // The unsent photo is of no use any more, so leaving must not warn about it.
  expect(app.sees(/sẽ mất/)).toBe(false);
});

test('who comes too late with a task of the day hears which one, and that nothing is left to be sent', async () => {
  const app = await openScreen('CHECK_LIST_SCREEN');
  await app.tap(needed);
  givePhotos('fridge.jpg');
  await app.tap('Thêm hình');
  await app.see('Xoá ảnh');
  await app.gone('Đang tải ảnh lên');
  const { world } = current.backend;
  const daily = dailyTasksOf(world);
  const task = daily.ofStore(daily.today(), world.stores[0]!, 'store').find(({ name }) => needed.test(name));
  // The colleague's completion goes straight into the world, so the open screen still shows the
  // task as unfinished.
  Object.assign(task!, { completed_at: world.now().format(), images: ['https://x/colleague.png'] });
  await app.tap('Hoàn thành');
  await app.see(/^Công việc "Ghi nhiệt độ tủ mát buổi chiều" đã được hoàn thành trước đó/);
  // The app looks at the task before it sends, finds it completed and sends no patch.
  expect(current.backend.calls(COMPLETE)).toHaveLength(0);
  await app.tap('Đóng');
});

test.each(['campaign', 'day'])(
  'a task of a %s that was completed, though nobody could tell, is not said to be lost',
  async (list) => {
    const [campaign] = campaignsOf(current.backend.world);
    const isCampaign = list === 'campaign';
    const call = isCampaign ? 'PATCH /campain/store-tasks/:uid/complete' : COMPLETE;
    const app = isCampaign
      ? await openScreen('DETAIL_CAMPAIN_SCREEN', { uid: campaign!.uid })
      : await openScreen('CHECK_LIST_SCREEN');
    // A task of the day has to be unfolded first, whereas a campaign's card shows its buttons at
    // once.
    if (!isCampaign) await app.tap(/Sắp xếp hàng khuyến mãi/);
    givePhotos('shelf.jpg');
    await app.tap('Thêm hình');
    // The campaign asks where the photo comes from and confirms the upload; the checklist goes to
    // the camera and confirms nothing.
    if (isCampaign) {
      await app.tap('Thư viện');
      await app.tap('OK');
    }
    await app.see('Xoá ảnh');
    await app.gone('Đang tải ảnh lên');
    current.backend.fail(call, 'lost', 1);
    await app.tap('Hoàn thành');
    // Polling every millisecond lets the test cut the network right after the patch arrives,
    // before the app can find out how it ended.
    await waitFor(() => expect(current.backend.calls(call)).toHaveLength(1), { interval: 1 });
    // With every call offline, neither the reply nor another look at the task gets through, so the
    // app has to admit that it does not know.
    current.backend.fail('*', 'offline');
    await app.see(/chưa rõ đã gửi được hay chưa/);
    await app.tap('Đóng');
    await app.see('Thử lại');
    current.backend.mend();
    await app.tap('Thử lại');
    await app.gone('Xoá ảnh');
    if (!isCampaign) await app.see('Hoàn thành 2/6');
    // The route's key tells which screen's unsaved work is meant. It has to be released before
    // going back, or the warning would appear.
    await waitFor(() => expect(holdsUnsaved(app.topRoute().key)).toBe(false));
    await app.goBack();
    expect(app.sees(/sẽ mất/)).toBe(false);
  },
);

test('a task that is completed after a sign-out says nothing to whoever is next', async () => {
  const app = await openScreen('CHECK_LIST_SCREEN');
  await app.tap(/Sắp xếp hàng khuyến mãi/);
  current.backend.fail(COMPLETE, { delay: 300 }, 1);
  await app.tap('Hoàn thành');
  await waitFor(() => expect(current.backend.calls(COMPLETE)).toHaveLength(1));
  // The sign-out happens after the patch has arrived and before its delayed answer.
  act(() => void app.store.dispatch(actions.removeUser()));
  // Waiting 500 ms outlasts the 300 ms delay, so the answer has had time to show a message if it
  // were going to.
  await act(async () => new Promise((resolve) => setTimeout(resolve, 500)));
  expect(app.sees('Cập nhật thành công')).toBe(false);
});

test('an ended session is said', async () => {
  current.backend.fail('GET /campain/campaigns', 401);
  const app = await openScreen('CAMPAIN_SCREEN');
  await app.see(/Phiên làm việc hết hạn/);
});

test('the list counts what a colleague turns out to have completed', async () => {
  const { world } = current.backend;
  const [campaign] = campaignsOf(world);
  const app = await openScreen('CAMPAIN_SCREEN');
  await app.see(/1\/3$/);
  expect(app.sees(/2\/3$/)).toBe(false);
  // The status changes after the list has counted 1/3. Opening the campaign loads its tasks, where
  // two completed ones no longer match that count, and the list behind has to follow with 2/3.
  campaign!.tasks.find(({ store }) => store === world.stores[0])!.status = STORE_TASK.COMPLETED;
  await app.tap(campaign!.name);
  await app.see('#1 Chụp kệ đầu quầy');
  await app.goBack();
  await app.see(/2\/3$/);
});

test('a task of the day that is done looks done, though the network went right after', async () => {
  const app = await openScreen('CHECK_LIST_SCREEN');
  await app.tap(/Sắp xếp hàng khuyến mãi/);
  await app.type('Nhập ghi chú', 'Đủ hàng');
  // The completion itself gets through but the refresh after it does not, so the finished row has
  // to come from the answer that show puts into the list.
  loseNetworkAfter('/complete');
  await app.tap('Hoàn thành');
  await app.see('Cập nhật thành công');
  await app.tap('OK');
  await app.see('Hoàn thành lúc:');
  // The text is matched as a whole, so 'Hoàn thành lúc:' does not count as the button.
  expect(app.sees('Hoàn thành')).toBe(false);
});

test('a task of a campaign that is done looks done, though the network went right after', async () => {
  const { tasks, uid } = campaignsOf(current.backend.world)[0]!;
  // One task is left, so any 'Chưa hoàn thành' on the screen belongs to it.
  tasks.splice(1);
  const app = await openScreen('DETAIL_CAMPAIN_SCREEN', { uid });
  givePhotos('shelf.jpg');
  await app.tap('Thêm hình');
  await app.tap('Thư viện');
  await app.tap('OK');
  loseNetworkAfter('/complete');
  await app.tap('Hoàn thành');
  await app.see('Cập nhật thành công');
  await app.tap('OK');
  // The connection error shows that a later load did fail, and the task must look completed all
  // the same.
  await app.see(/Lỗi kết nối/);
  await app.gone(/Chưa hoàn thành/);
});
