import { waitFor } from '@testing-library/react-native';

import { ticketsOf, type Ticket } from '../../../../backend/features/tickets/createTickets';
import { openScreen } from '../../../../jest/openScreen';
import { givePhotos, leaveOut, showCode, standAt } from '../../../../jest/phone';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend();

const tickets = () => ticketsOf(current.backend.world).tickets;

let lastId: number;
beforeEach(() => {
  lastId = Math.max(...tickets().map(({ db_id }) => db_id));
});

/** What was written since the test began, the newest first. */
const written = (kind: Ticket['kind']) =>
  tickets().filter((ticket) => ticket.kind === kind && ticket.db_id > lastId);

type FormRoute = 'RequestCreate' | 'WHRequestCreate' | 'HotlineRequestCreate' | 'CSRequest';

/** A form that only has to be sent, for a store where the employee helps out. */
async function openForm(route: FormRoute, category: string) {
  standAt(current.backend.world.stores[4]!);
  return fillIn(await openScreen(route), category);
}

async function fillIn(app: Awaited<ReturnType<typeof openScreen>>, category: string) {
  await app.type('Nhập nội dung yêu cầu', 'Tủ mát báo 12 độ');
  await app.tap(/^Chọn (bộ phận|yêu cầu)$/);
  await app.tap(category);
  await app.see(/Lê Văn Sỹ/);
  await app.see('Bình thường');
  return app;
}

async function addPhotos(app: Awaited<ReturnType<typeof openForm>>, ...names: string[]) {
  givePhotos(...names);
  await app.tap('Bấm vào đây để đăng hình yêu cầu');
  await app.tap('Thư viện');
  await app.see('Xem ảnh 1');
}

test.each([
  ['RequestCreate', 'maintenance', 'Hành Chính'],
  ['WHRequestCreate', 'warehouse', 'Hàng hư hỏng'],
  ['HotlineRequestCreate', 'hotline', 'Kế toán'],
  ['CSRequest', 'hotline', 'Ngành hàng'],
] as const)('%s sends its request to the store where the phone is', async (route, kind, category) => {
  const app = await openForm(route, category);
  await app.tap('Gấp');
  await addPhotos(app, 'one.jpg', 'two.jpg');
  await app.tap('Gửi Yêu cầu');
  await app.see('Tạo yêu cầu thành công');
  expect(app.openRoutes()).toEqual(['Home']);
  expect(written(kind)).toMatchObject([
    {
      description: 'Tủ mát báo 12 độ',
      priority: 2,
      store: { code: 'HCM005' },
      storeMaintenanceCategory: { name: category },
      images: [expect.any(String), expect.any(String)],
    },
  ]);
});

test('what is missing is said one by one, and nothing is sent', async () => {
  const app = await openScreen('RequestCreate');
  await app.see(/Nguyễn Trãi/);
  await app.see('Bình thường');
  async function sendAndSee(message: string) {
    await app.tap('Gửi Yêu cầu');
    await app.see(message);
    await app.tap('OK');
  }
  await sendAndSee('Vui lòng chọn ảnh');
  await addPhotos(app, 'one.jpg');
  await sendAndSee('Vui lòng nhập mô tả');
  await app.type('Nhập nội dung yêu cầu', 'Đèn không sáng');
  await sendAndSee('Vui lòng chọn bộ phận');
  expect(written('maintenance')).toEqual([]);
});

test('a transfer is named by its whole code, and only where it belongs', async () => {
  const app = await openForm('WHRequestCreate', 'Điều chuyển hàng');
  await app.type(/Mã ITRF/, '1048223');
  await app.tap('Gửi Yêu cầu');
  await app.see('Vui lòng nhập mã ITRF đầy đủ');
  await app.tap('OK');
  await app.type(/Mã ITRF/, '1048|236');
  await app.tap('Gửi Yêu cầu');
  await app.see('Vui lòng nhập mã ITRF đầy đủ');
  await app.tap('OK');
  await app.tap(/Quét mã/);
  await showCode('ITRF10482235');
  await app.type(/Mã ITRF/, 'ITRF10482236');
  await app.tap('Gửi Yêu cầu');
  await app.see('Tạo yêu cầu thành công');
  expect(written('warehouse')[0]?.description).toBe('ITRF10482236|Tủ mát báo 12 độ');
});

test.each(['images', 'description', 'user'])(
  'a request whose answer got lost is not written twice, though the list leaves out its %s',
  async (field) => {
    const app = await openForm('HotlineRequestCreate', 'Kế toán');
    await addPhotos(app, 'one.jpg');
    current.backend.fail('RequestHotlineMutation', 'lost', 1);
    leaveOut(field);
    await app.tap('Gửi Yêu cầu');
    await app.see('Tạo yêu cầu thành công');
    expect(written('hotline')).toHaveLength(1);
  },
);

test('what the employee wrote on another phone is not taken for the request of this one', async () => {
  const { backend } = current;
  const app = await openForm('HotlineRequestCreate', 'Kế toán');
  backend.fail('RequestHotlineMutation', 'errors', 1);
  await app.tap('Gửi Yêu cầu');
  await app.tap('Đóng');
  const other = tickets().find(({ kind }) => kind === 'hotline')!;
  const user = backend.world.people.pharmacist;
  const store = backend.world.stores[4]!;
  tickets().unshift({ ...other, id: 'other', db_id: lastId + 1, description: 'Hết túi', user, store });
  backend.fail('RequestHotlineMutation', 'html', 1);
  await app.tap('Gửi Yêu cầu');
  await app.tap('Đóng');
  expect(app.sees('Tạo yêu cầu thành công')).toBe(false);
  await app.tap('Gửi Yêu cầu');
  await app.see('Tạo yêu cầu thành công');
  expect(written('hotline').map(({ description }) => description)).toEqual(['Tủ mát báo 12 độ', 'Hết túi']);
});

/** Refused at first; then the answer gets lost, and with it every word about what became of the request. */
async function sendIntoTheDark(app?: Awaited<ReturnType<typeof openForm>>) {
  const { backend } = current;
  app ??= await openForm('HotlineRequestCreate', 'Kế toán');
  backend.fail('RequestHotlineMutation', 'errors', 1);
  await app.tap('Gửi Yêu cầu');
  await app.see('Hệ thống đang bận, vui lòng thử lại sau');
  await app.tap('Đóng');
  expect(written('hotline')).toHaveLength(0);
  const LIST = 'getListRequestHotlineQuery';
  const asked = backend.calls(LIST).length;
  backend.fail('RequestHotlineMutation', 'lost', 1);
  backend.fail(LIST, { delay: 300 }, 1);
  await app.tap('Gửi Yêu cầu');
  await waitFor(() => expect(backend.calls(LIST)).toHaveLength(asked + 1));
  backend.fail(LIST, 'offline');
  await app.see(/chưa rõ đã gửi được hay chưa/);
  await app.tap('Đóng');
  backend.mend();
  return app;
}

test('what nobody could tell is asked before the same form is sent again', async () => {
  const app = await sendIntoTheDark();
  await app.tap('Gửi Yêu cầu');
  await app.see('Tạo yêu cầu thành công');
  expect(written('hotline')).toHaveLength(1);
});

test('a request that was cancelled after a lost answer can be written again', async () => {
  await sendIntoTheDark();
  Object.assign(written('hotline')[0]!, { db_status: 3, status: 'Huỷ Bỏ' });
  const app = await openForm('HotlineRequestCreate', 'Kế toán');
  await app.tap('Gửi Yêu cầu');
  await app.see('Tạo yêu cầu thành công');
  expect(written('hotline')).toHaveLength(2);
});

test('the list shows what may have been written, so that nobody writes it twice', async () => {
  standAt(current.backend.world.stores[4]!);
  const app = await openScreen('HotlineRequestList');
  await app.tap('Tạo yêu cầu');
  await sendIntoTheDark(await fillIn(app, 'Kế toán'));
  await app.goBack();
  await app.tap('Đồng ý');
  const { code } = written('hotline')[0]!;
  // The list has loaded again by itself, unless it tried while the connection was lost.
  await app.see(new RegExp(`^(Thử lại|${code})$`));
  if (app.sees('Thử lại')) await app.tap('Thử lại');
  await app.see(code);
});

test('changes that came too late are not taken for sent', async () => {
  const app = await sendIntoTheDark();
  await app.type('Nhập nội dung yêu cầu', 'Tủ mát đã hỏng hẳn');
  await app.tap('Gửi Yêu cầu');
  await app.see(/ở lần gửi trước, với nội dung khi đó/);
  await app.tap('Đóng');
  expect(written('hotline')).toHaveLength(1);
  await app.tap('Gửi Yêu cầu');
  await app.see('Tạo yêu cầu thành công');
  expect(written('hotline').map(({ description }) => description)).toEqual([
    'Tủ mát đã hỏng hẳn',
    'Tủ mát báo 12 độ',
  ]);
});
