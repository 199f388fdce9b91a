import { systemAlert } from '@/platform/systemAlert';

import { showAlert, showAlertYesNo } from './alerts';
import {
  checkAndCreateVariablesWhenCreateCompetitorStore,
  type CompetitorStoreForm,
} from './checkAndCreateVariablesWhenCreateCompetitorStore';

jest.mock('@/platform/systemAlert');
const alerted = jest.mocked(systemAlert);
const texts = () => alerted.mock.lastCall?.slice(0, 2);

it('gives an alert its title only when none was passed', () => {
  showAlert(undefined, 'Hết hàng');
  expect(texts()).toEqual(['Thông báo', 'Hết hàng']);
  showAlert('', 'Hết hàng');
  expect(texts()).toEqual(['', 'Hết hàng']);
  showAlertYesNo();
  expect(texts()).toEqual(['Thông báo', 'Lỗi hệ thống']);
});

const form: CompetitorStoreForm = {
  province_id: 1,
  district_id: 2,
  ward_id: 3,
  street_no: '215',
  street_name: 'Nguyễn Văn Cừ',
  province: 'Hồ Chí Minh',
  district: 'Quận 5',
  ward: 'Phường 4',
  lat: 10.76,
  lng: 106.68,
  competitorChoose: { db_id: 9 },
};

it.each<[Partial<CompetitorStoreForm>, string]>([
  [{ street_no: '' }, 'Vui lòng điền đầy đủ thông tin địa chỉ mặt bằng !'],
  [{ lat: 0 }, 'Vui lòng chọn địa điểm mặt bằng !'],
  [{ competitorChoose: null }, 'Vui lòng chọn đối thủ !'],
])("asks for what a competitor's store lacks: %p", (lacking, message) => {
  expect(checkAndCreateVariablesWhenCreateCompetitorStore({ ...form, ...lacking })).toBeUndefined();
  expect(texts()?.[0]).toBe(message);
});

it("joins the address of a competitor's store", () => {
  expect(checkAndCreateVariablesWhenCreateCompetitorStore(form)).toMatchObject({
    competitor_id: 9,
    latitude: 10.76,
    address: '215, Nguyễn Văn Cừ, Quận 5, Phường 4, Hồ Chí Minh',
  });
});
