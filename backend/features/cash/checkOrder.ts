/*
 * Guards the two steps of a cash order: checkOrder looks at a new one, checkHandOver at one about
 * to be closed. Both return nothing when the input passes and throw a Refusal with a message at
 * the first rule it breaks. Neither changes the world, so they have to run before anything is
 * stored.
 */
import { Refusal } from '../../replies';
import type { World } from '../../world/createWorld';
import type { Employee } from '../../world/employees';
import { totalOf, type CashInput, type HandOverInput } from './cashCollectionsOf';

const faceValues: Record<string, number> = {
  numOf200Notes: 200,
  numOf500Notes: 500,
  numOf1kNotes: 1000,
  numOf2kNotes: 2000,
  numOf5kNotes: 5000,
  numOf10kNotes: 10_000,
  numOf20kNotes: 20_000,
  numOf50kNotes: 50_000,
  numOf100kNotes: 100_000,
  numOf200kNotes: 200_000,
  numOf500kNotes: 500_000,
};

/**
 * Takes unknown because the numbers come from a request. Strings, fractions, NaN and negative
 * values fail; 0 passes.
 */
const isAmount = (value: unknown) => Number.isInteger(value) && Number(value) >= 0;

/**
 * Eight numOf500kNotes and three numOf10kNotes make 4,030,000. An unknown note name turns the
 * whole sum into NaN, which equals no total, so the order is refused.
 */
const countedIn = (counts: Record<string, number>) =>
  Object.entries(counts).reduce((sum, [name, count]) => sum + (faceValues[name] ?? NaN) * count, 0);

/** Refuses a new order that doesn't add up, or that is none of the employee's business. */
export function checkOrder(world: World, input: CashInput, { role, stores }: Employee) {
  // The defaults let an order without these lists reach the proper message instead of failing on
  // undefined.
  const { storeCode, revenueDetails = [], revenuedenomination = {}, note } = input;
  if (!world.stores.some(({ code }) => code === storeCode)) throw new Refusal('Không tìm thấy nhà thuốc');
  // Area managers may not create orders even for stores on their own list.
  if (role === 'areaManager' || !stores.some(({ code }) => code === storeCode))
    throw new Refusal(`Bạn không có quyền tạo đơn cho nhà thuốc ${storeCode}`, 403);

  const days = revenueDetails.map(({ date }) => date);
  const today = world.now().format('YYYY-MM-DD');
  if (days.length === 0) throw new Refusal('Vui lòng nhập doanh thu');
  // Comparing dates as strings follows the calendar only in the form YYYY-MM-DD, so the pattern is
  // tested first. Today is refused too.
  if (days.some((day) => !/^\d{4}-\d\d-\d\d$/.test(day) || day >= today))
    throw new Refusal('Ngày doanh thu phải trước hôm nay');
  if (new Set(days).size < days.length) throw new Refusal('Bị trùng ngày doanh thu');

  const amounts = revenueDetails.flatMap(({ offlineRevenue, onlineRevenue, payoo, other }) => [
    offlineRevenue,
    onlineRevenue,
    payoo,
    other,
  ]);
  const total = revenueDetails.reduce((sum, revenue) => sum + totalOf(revenue), 0);
  // No amount can be negative here, so a total of 0 means that every amount is 0. This also rules
  // out an empty count of notes matching an empty total below.
  if (!amounts.every(isAmount) || total === 0) throw new Refusal('Số tiền không hợp lệ');
  if (countedIn(revenuedenomination) !== total) throw new Refusal('Số tiền đếm được không khớp doanh thu');
  // An empty note counts as none. One day with other money is enough to require it.
  if (revenueDetails.some(({ other }) => other > 0) && !note)
    throw new Refusal('Vui lòng ghi chú phần tiền khác');
}

/** Refuses to close an order without a witness. */
export function checkHandOver({ partner, driver, images }: HandOverInput) {
  if (!partner) throw new Refusal('Vui lòng chọn đối tác');
  if (!driver?.name) throw new Refusal('Vui lòng chọn tài xế');
  if (!images?.length) throw new Refusal('Đơn cần ít nhất 1 hình biên bản');
}
