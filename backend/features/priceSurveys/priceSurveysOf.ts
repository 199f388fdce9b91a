import { createRandom } from '../../world/createRandom';
import { perWorld, type World } from '../../world/createWorld';
import type { Employee } from '../../world/employees';
import { streets } from '../../world/places';
import { productsOf, type Product, type Unit } from '../../world/products';

export const competitors = [
  'Nhà Thuốc An Nhiên',
  'Nhà Thuốc Bảo Tâm',
  'Nhà Thuốc Hoa Sen Xanh',
  'Dược Phẩm Phúc Khang',
  'Siêu Thị Thuốc Ngày Mới',
  'Cửa Hàng Khác',
].map((name, index) => ({ id: index + 1, name }));

/** What an employee writes down at a competitor's shelf. */
export interface ShelfPrice {
  competitor_price: number | null;
  competitor_discount_price: number | null;
  sale_status: number | null;
  competitor_id: number;
  store_address: string;
  store_name: string;
}

/** The competitor sells the product, but has none left: there is no price to be seen. */
export const SOLD_OUT = 1;

const SURVEYS_EACH = 23;
/** Older prices have gone into reports, and stay. */
const OPEN_SURVEYS = 15;

/** All prices that were written down, the newest first. */
export const priceSurveysOf = perWorld((world: World) => {
  const random = createRandom(26);
  const storeIds = new Map<string, number>();

  function storeIdAt(address: string) {
    const place = address.toLowerCase();
    if (!storeIds.has(place)) storeIds.set(place, 500 + storeIds.size);
    return storeIds.get(place)!;
  }

  const surveyOf = (employee: Employee, product: Product, unit: Unit, price: ShelfPrice) => {
    const { db_id } = world.newId('PriceSurvey');
    return {
      uid: `ps-${db_id}`,
      db_id,
      owner: employee.employee_id,
      product: {
        name: product.name,
        sku: product.erp_sku,
        price: unit.price,
        unit_name: unit.unit,
        image: product.images[0],
      },
      can_modify: 1,
      ...price,
      store_id: storeIdAt(price.store_address),
    };
  };

  const { pharmacist, storeManager, areaManager } = world.people;
  const surveys = [pharmacist, storeManager, areaManager].flatMap((employee) =>
    Array.from({ length: SURVEYS_EACH }, (_, age) => {
      const product = random.oneOf(productsOf(world));
      const unit = random.oneOf(product.units);
      const isSoldOut = age % 9 === 5;
      const competitor_price = isSoldOut
        ? 0
        : Math.max(100, Math.round((unit.price * random.whole(88, 112)) / 10_000) * 100);
      return {
        ...surveyOf(employee, product, unit, {
          competitor_price,
          competitor_discount_price: age % 4 === 2 ? Math.round(competitor_price * 0.9) : null,
          sale_status: isSoldOut ? SOLD_OUT : 0,
          competitor_id: random.whole(1, competitors.length - 1),
          store_address: `${random.whole(2, 480)} ${random.oneOf(streets)}`,
          store_name: '',
        }),
        can_modify: age < OPEN_SURVEYS ? 1 : 0,
      };
    }),
  );
  return { surveys, surveyOf, storeIdAt };
});

export type PriceSurvey = ReturnType<typeof priceSurveysOf>['surveys'][number];
