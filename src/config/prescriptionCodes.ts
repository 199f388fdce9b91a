/** The prescription service's codes, each table with the names that the app shows. */
type Codes = Readonly<Record<number, string>>;

/** What became of a prescription. */
export const STATUS_ORDER: Codes = {
  1: 'Bán đủ đơn',
  2: 'Bán một phần đơn',
  3: 'Đổi sang thuốc tương đương',
  4: 'Khách hẹn quay lại',
  5: 'Không bán được',
};
/** Nothing was sold, so there is no receipt whose code could be asked for. */
export const NOTHING_SOLD = 5;

/** What the photo shows. */
export const TYPE_ORDER: Codes = { 1: 'Ảnh đơn thuốc', 2: 'Ảnh sản phẩm' };

export const SOLD = 1;
export const NOT_SOLD = 2;
export const STATUS_PRODUCT_ORDER: Codes = { [SOLD]: 'Đã Bán', [NOT_SOLD]: 'Không bán được' };

/** Why a prescribed product was not sold. */
export const REASON_PRODUCT: Codes = {
  1: 'Hết hàng',
  2: 'Nhà thuốc không kinh doanh',
  3: 'Khách còn thuốc ở nhà',
  4: 'Khách thấy giá cao',
  5: 'Khác',
  6: 'Khách đổi sang thuốc khác',
  7: 'Thuốc sắp hết hạn',
};
/** The chain doesn't sell the product, so it has no code there. */
export const NOT_IN_RANGE = 2;
/** Reasons that suppose a product of the chain. */
export const REASONS_WITH_PRODUCT = [1, 3, 4, 6, 7];

/** 1 also stands for a doctor who could not be checked, or was not named. */
export const DOCTOR_STATUS: Codes = { 1: 'Chưa xác nhận', 2: 'Hợp lệ' };

/** A table's entries to choose from, in the order of their codes. */
export const choicesOf = (codes: Codes) =>
  Object.entries(codes).map(([code, label]) => ({ value: Number(code), label }));

export const nameOfCode = (codes: Codes, code: number | null | undefined) =>
  code == null ? undefined : codes[code];
