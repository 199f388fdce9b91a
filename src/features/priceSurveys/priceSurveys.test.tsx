import { createAppStore } from '@/data/createAppStore';
import { actions } from '@/store/actions';

import { priceSurveysOf } from '../../../backend/features/priceSurveys/priceSurveysOf';
import { Refusal } from '../../../backend/replies';
import { openScreen } from '../../../jest/openScreen';
import { showCode } from '../../../jest/phone';
import { withBackend } from '../../../jest/withBackend';
import { priceSurveyExamples } from './examples';

const current = withBackend();
const CREATE = 'POST /merchandise/product-research';
const COMPETITORS = 'GET /merchandise/competitors/options';

const sent = (call: string) => current.backend.calls(call).map(({ variables }) => variables);
const { product } = priceSurveyExamples.SetPriceProductSurveyScreen;
const { item } = priceSurveyExamples.EditPriceProductSurveyScreen;

type App = Awaited<ReturnType<typeof openScreen>>;

const openNew = (store = createAppStore()) =>
  openScreen('SetPriceProductSurveyScreen', { product, onAddNewProduct: () => {} }, store);

/** The form begins at this competitor's store. */
function atBaoTam(address = '12 Lê Lợi') {
  const store = createAppStore();
  store.dispatch(actions.setCompetitionSelectedSurvey({ competition: { id: 2, name: 'Nhà Thuốc Bảo Tâm' } }));
  store.dispatch(actions.setAddressSelectedSurvey({ address }));
  return store;
}

const openEdit = (changes: Partial<typeof item> = {}) =>
  openScreen('EditPriceProductSurveyScreen', { item: { ...item, ...changes }, onAddNewProduct: () => {} });

async function chooseCompetitor(app: App, name: string) {
  await app.tap(/^Đối thủ: /);
  await app.tap(name);
}

async function typeAddress(app: App, address: string) {
  await app.tap(/^Địa chỉ: /);
  await app.type('Nhập địa chỉ cần tìm', address);
  await app.tap('Tạo địa chỉ mới');
  await app.tap('Đồng ý');
  await app.see('Nhập Giá Sản Phẩm');
}

async function confirm(app: App, button = 'Xác nhận') {
  await app.tap(button);
  await app.tap('Đồng ý');
}

async function closeNotice(app: App, notice: string) {
  await app.see(notice);
  await app.tap('OK');
}

test('the prices of one shelf are saved once, though the answer gets lost', async () => {
  const app = await openScreen('ListProductSurveyScreen');
  await app.tap('Thêm khảo sát giá');
  await app.tap('Tìm sản phẩm');
  await app.tap('P00002');
  expect(app.openRoutes()).toEqual(['Home', 'ListProductSurveyScreen', 'SetPriceProductSurveyScreen']);

  await app.type('Giá đối thủ Hộp', '115000');
  await app.type('Giá đối thủ Vỉ', '11500');
  // A discount that was switched off again is no price.
  await app.tap('Giá khuyến mãi');
  await app.type('Giá khuyến mãi Viên', '900');
  await app.tap('Giá khuyến mãi');
  await chooseCompetitor(app, 'Cửa Hàng Khác');
  await app.type('Cửa hàng', 'Quầy thuốc số 9');
  await chooseCompetitor(app, 'Nhà Thuốc Bảo Tâm');
  await typeAddress(app, '12 Lê Lợi');
  current.backend.fail(CREATE, 'lost', 1);
  await confirm(app);

  await closeNotice(app, 'Đã lưu giá khảo sát');
  expect(app.topRoute().routeName).toBe('ListProductSurveyScreen');
  await app.see('12 Lê Lợi');
  await app.see(/^115\.000/);
  expect(sent(CREATE)).toEqual([
    {
      product_sku: 'P00002',
      variants: [
        { unit_code: 'HOP', competitor_price: 115_000, competitor_discount_price: null },
        { unit_code: 'VI', competitor_price: 11_500, competitor_discount_price: null },
      ],
      sale_status: 0,
      competitor_id: 2,
      store_address: '12 Lê Lợi',
      store_name: '',
    },
  ]);
});

test('a survey is found again wherever the service lists it, whatever it tidies up or leaves out', async () => {
  const { surveys } = priceSurveysOf(current.backend.world);
  surveys.push(...Array.from({ length: 40 }, (_, index) => ({ ...surveys[0]!, db_id: 1000 + index })));
  surveys.unshift = (...created) =>
    surveys.push(
      ...created.map((survey) => ({
        ...survey,
        db_id: 2000 + survey.db_id,
        store_address: '12 Lê Lợi',
        competitor_discount_price: undefined as never,
      })),
    );
  const app = await openNew(atBaoTam('12  lê lợi '));
  await app.type('Giá đối thủ Hộp', '115000');
  current.backend.fail(CREATE, 'lost', 1);
  await confirm(app);
  await closeNotice(app, 'Đã lưu giá khảo sát');
  expect(sent(CREATE)).toHaveLength(1);
});

test.each(['refused', 'lost'])(
  'where the service saves one unit’s price alone, and the answer is %s, only the other is sent again',
  async (answer) => {
    const { surveys } = priceSurveysOf(current.backend.world);
    const before = surveys.length;
    surveys.unshift = (...created) => {
      surveys.splice(0, 0, created[0]!);
      if (created.length > 1 && answer === 'refused') throw new Refusal('Giá Vỉ quá thấp', 422);
      return surveys.length;
    };
    if (answer === 'lost') current.backend.fail(CREATE, 'lost', 1);
    const app = await openNew(atBaoTam());
    await app.type('Giá đối thủ Hộp', '115000');
    await app.type('Giá đối thủ Vỉ', '115');
    await confirm(app);
    await app.see(answer === 'lost' ? /^Lỗi kết nối/ : /^Giá Vỉ quá thấp/);
    await app.see(/Đã lưu giá: Hộp 115\.000\. Chưa lưu: Vỉ 115\./);
    await app.tap('Đồng ý');

    await app.type('Giá đối thủ Vỉ', '11500');
    await confirm(app);
    await closeNotice(app, 'Đã lưu giá khảo sát');
    expect(sent(CREATE)[1]).toMatchObject({ variants: [{ unit_code: 'VI', competitor_price: 11_500 }] });
    expect(surveys).toHaveLength(before + 2);
  },
);

test('a price that is corrected after a lost answer is said to be saved as it was then', async () => {
  const { surveys } = priceSurveysOf(current.backend.world);
  const before = surveys.length;
  const app = await openNew(atBaoTam());
  await app.type('Giá đối thủ Hộp', '115000');
  await app.type('Giá đối thủ Vỉ', '11500');
  const online = global.fetch;
  global.fetch = (address, options) => {
    if (options?.method === 'POST') {
      current.backend.fail(CREATE, 'lost', 1);
      current.backend.fail('GET /merchandise/product-research/employees', 'offline');
    }
    return online(address, options);
  };
  await confirm(app);
  await app.see(/chưa rõ đã gửi được hay chưa/);
  global.fetch = online;
  current.backend.mend();
  await app.tap('Đồng ý');
  await app.type('Giá đối thủ Vỉ', '12500');
  await confirm(app);
  await app.see(/Đã lưu giá: Hộp 115\.000, Vỉ 11\.500\. Chưa lưu: Vỉ 12\.500\./);
  expect(surveys).toHaveLength(before + 2);
});

test('a change whose answer got lost is saved all the same', async () => {
  const { surveys } = priceSurveysOf(current.backend.world);
  surveys.splice(1);
  const app = await openScreen('ListProductSurveyScreen');
  await app.tap(surveys[0]!.store_address);
  await app.type(/^Giá đối thủ /, '123456');
  current.backend.fail('PUT /merchandise/product-research/:uid', 'lost', 1);
  await confirm(app, 'Cập nhật');
  await closeNotice(app, 'Cập nhật thành công');
  await app.see(/123\.456/);
});

test.each(['Quầy 10', ''])(
  'a store’s new name alone, "%s", is not called saved before it is',
  async (name) => {
    const { surveys } = priceSurveysOf(current.backend.world);
    surveys.splice(1);
    Object.assign(surveys[0]!, {
      competitor_id: 6,
      store_name: 'Quầy 9',
      sale_status: 0,
      competitor_price: 5000,
    });
    const app = await openScreen('ListProductSurveyScreen');
    await app.tap(surveys[0]!.store_address);
    await app.type('Cửa hàng', name);
    current.backend.fail('PUT /merchandise/product-research/:uid', 'offline', 1);
    await confirm(app, 'Cập nhật');
    await app.see(/Lỗi kết nối/);
    await app.tap('Đồng ý');
    await confirm(app, 'Cập nhật');
    await closeNotice(app, 'Cập nhật thành công');
    expect(surveys[0]!.store_name).toBe(name);
  },
);

test('what is missing is said, one after the other, and what was typed stays', async () => {
  const app = await openNew();
  const lacks = async (message: string) => {
    await confirm(app);
    await app.see(message);
    await app.tap('Đồng ý');
  };
  await lacks('Bạn phải nhập giá khảo sát cho sản phẩm');
  await app.type('Giá đối thủ Hộp', '115000');
  await lacks('Bạn phải nhập địa chỉ cửa hàng bạn đang khảo sát');
  await typeAddress(app, '12 Lê Lợi');
  await lacks('Bạn phải chọn đối thủ cạnh tranh');
  await chooseCompetitor(app, 'Nhà Thuốc Bảo Tâm');
  // The former address was another competitor's.
  await lacks('Bạn phải nhập địa chỉ cửa hàng bạn đang khảo sát');
  expect(sent(CREATE)).toEqual([]);
});

test('what is sold out needs no price, neither when it is new nor when it is edited', async () => {
  const app = await openNew(atBaoTam());
  await app.tap('Hết hàng');
  await confirm(app);
  await closeNotice(app, 'Đã lưu giá khảo sát');
  expect(sent(CREATE)).toMatchObject([{ sale_status: 1, variants: [{ competitor_price: 0 }, {}] }]);

  const edit = await openEdit({ sale_status: '1', competitor_price: '0', competitor_discount_price: null });
  await confirm(edit, 'Cập nhật');
  await closeNotice(edit, 'Cập nhật thành công');
  const again = await openEdit({ competitor_price: 0 });
  await confirm(again, 'Cập nhật');
  await again.see('Bạn phải nhập giá đối thủ cạnh trạnh');
});

test('an edited survey keeps its store, and loses a discount that is switched off', async () => {
  const app = await openEdit({ sale_status: 7 });
  await app.type('Giá đối thủ Hộp', '119500');
  await app.tap('Giá khuyến mãi');
  await confirm(app, 'Cập nhật');
  await closeNotice(app, 'Cập nhật thành công');

  const moved = await openEdit();
  await typeAddress(moved, '14 Lê Lợi');
  await confirm(moved, 'Cập nhật');
  await closeNotice(moved, 'Cập nhật thành công');
  expect(sent('PUT /merchandise/product-research/:uid')).toEqual([
    {
      uid: 'ps-1',
      competitor_price: 119_500,
      competitor_discount_price: null,
      competitor_id: 1,
      store_address: '12 Lê Lợi',
      store_name: '',
      competitor_store_id: 500,
    },
    expect.objectContaining({
      competitor_discount_price: 110_000,
      sale_status: 0,
      store_address: '14 Lê Lợi',
      competitor_store_id: null,
    }),
  ]);
  // The next new survey begins where this one was.
  expect(moved.store.getState().productSurvey).toMatchObject({
    competitorSelected: { name: 'Nhà Thuốc An Nhiên' },
    addressSelected: '14 Lê Lợi',
  });
});

test('a new competitor without an address leaves none to the next survey', async () => {
  const store = createAppStore();
  store.dispatch(actions.setAddressSelectedSurvey({ address: '12 Lê Lợi' }));
  const app = await openNew(store);
  await chooseCompetitor(app, 'Nhà Thuốc Bảo Tâm');
  await app.type('Giá đối thủ Hộp', '115000');
  await app.tap('Hủy');
  await app.see(/^Nội dung chưa lưu sẽ mất/);
  await app.tap('Đồng ý');
  expect(store.getState().productSurvey).toMatchObject({
    competitorSelected: { name: 'Nhà Thuốc Bảo Tâm' },
    addressSelected: null,
  });
});

test('competitors that could not be loaded are asked for again in their sheet, and found by a part of the name', async () => {
  current.backend.fail(COMPETITORS, 'offline', 1);
  const app = await openNew();
  await app.type('Giá đối thủ Hộp', '115000');
  await app.tap('Đối thủ: Bấm chọn');
  await app.see('Lỗi kết nối');
  await app.tap('Thử lại');
  await app.see('Nhà Thuốc Bảo Tâm');
  await app.type('Nhập đối thủ', 'phuc khang');
  await app.gone('Nhà Thuốc Bảo Tâm');
  await app.tap('Dược Phẩm Phúc Khang');
  await app.see('Đối thủ: Dược Phẩm Phúc Khang');
});

test.each(['errors', 'ignored'] as const)(
  'a survey is deleted, and stays in the list where the answer is %s',
  async (failure) => {
    const { surveys } = priceSurveysOf(current.backend.world);
    surveys.splice(2);
    const [kept, removed] = surveys.map(({ store_address }) => store_address);
    const { db_id, product } = surveys[1]!;
    const app = await openScreen('ListProductSurveyScreen');
    const remove = async () => {
      await app.tap(`Xoá ${product.name}`);
      await app.see('Bạn có chắc chắn xóa sản phẩm này ?');
      await app.tap('Đồng ý');
    };
    current.backend.fail('DeleteProductResearchUnitMutation', failure, 1);
    await remove();
    await app.tap('Đóng');
    await app.see(removed!);
    await remove();
    await app.gone(removed!);
    await app.see(kept!);
    expect(sent('DeleteProductResearchUnitMutation')).toEqual([{ id: db_id }, { id: db_id }]);
  },
);

test('without a store, a code is looked up in the whole chain at once', async () => {
  const store = createAppStore();
  store.dispatch(actions.userresetStateByKey({ store: null }));
  const app = await openScreen('ScanProductScreen', { onSelectProduct: () => {} }, store);
  await app.see('Kiểm tra sản phẩm');
  await showCode('X');
  await app.see(/Không có sản phẩm trong hệ thống/);
  expect(sent('AppProductStockQuery')).toEqual([{ store_id: 0, sku_or_barcode: 'X' }]);
});

test('an address is one that was typed before, or a new one, but never blank', async () => {
  const store = createAppStore();
  for (const address of ['12 Lê Lợi', '3 Hai Bà Trưng', '90 Lê Lợi']) {
    store.dispatch(actions.addNewAddressSurvey({ address: { db_id: null, address } }));
  }
  const onSelectAddress = jest.fn();
  const app = await openScreen('SearchAddressGooogleScreen', { onSelectAddress }, store);
  await app.type('Nhập địa chỉ cần tìm', ' ');
  expect(app.sees('Tạo địa chỉ mới')).toBe(false);
  await app.type('Nhập địa chỉ cần tìm', 'Lê');
  await app.see('12 Lê Lợi');
  expect(app.sees('3 Hai Bà Trưng')).toBe(false);
  await app.tap('90 Lê Lợi');
  expect(onSelectAddress).toHaveBeenCalledWith({ db_id: null, address: '90 Lê Lợi' });
});
