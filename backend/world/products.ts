import { createRandom } from './createRandom';
import { perWorld, type World } from './createWorld';
import type { Store } from './stores';

export interface Unit {
  db_id: number;
  unit: string;
  /** Of one such unit, in đồng. */
  price: number;
  /** How many of the smallest units it holds. */
  size: number;
}

export interface Product {
  id: string;
  db_id: number;
  erp_sku: string;
  barcode: string;
  name: string;
  images: string[];
  erp_star: number;
  /** From the largest to the smallest. */
  units: Unit[];
}

type Package = readonly [unit: string, size: number][];

const tablets: Package = [
  ['Hộp', 100],
  ['Vỉ', 10],
  ['Viên', 1],
];
const bottle: Package = [
  ['Thùng', 24],
  ['Chai', 1],
];
const box: Package = [['Hộp', 1]];
const tube: Package = [['Tuýp', 1]];

/** Name, packages, and the price of the smallest of them. */
const range: readonly [string, Package, number][] = [
  ['Paracetamol 500mg', tablets, 500],
  ['Ibuprofen 400mg', tablets, 1_200],
  ['Amoxicillin 500mg', tablets, 1_500],
  ['Cetirizin 10mg', tablets, 800],
  ['Loratadin 10mg', tablets, 900],
  ['Omeprazol 20mg', tablets, 1_400],
  ['Metformin 850mg', tablets, 1_100],
  ['Amlodipin 5mg', tablets, 700],
  ['Atorvastatin 20mg', tablets, 2_600],
  ['Losartan 50mg', tablets, 1_800],
  ['Vitamin B1-B6-B12', tablets, 1_000],
  ['Vitamin C 1000mg sủi', tube, 42_000],
  ['Canxi và vitamin D3 sủi', tube, 65_000],
  ['Nước muối sinh lý 0,9% 500ml', bottle, 9_000],
  ['Cồn 70 độ 500ml', bottle, 24_000],
  ['Nước súc miệng 250ml', bottle, 48_000],
  ['Siro ho thảo dược 100ml', bottle, 39_000],
  ['Dung dịch sát khuẩn povidon 90ml', bottle, 52_000],
  ['Kem bôi hăm cho bé 30g', tube, 58_000],
  ['Gel giảm đau cơ 50g', tube, 74_000],
  ['Kem chống nắng SPF 50 50ml', tube, 215_000],
  ['Khẩu trang y tế 4 lớp 50 cái', box, 35_000],
  ['Băng cá nhân 100 miếng', box, 28_000],
  ['Que thử đường huyết 50 que', box, 320_000],
  ['Nhiệt kế điện tử', box, 95_000],
  ['Máy đo huyết áp bắp tay', box, 890_000],
  ['Men vi sinh 20 gói', box, 118_000],
  ['Dầu gió xanh 12ml', box, 33_000],
  ['Viên dầu cá omega-3 100 viên', box, 265_000],
  ['Sữa bột cho người tiểu đường 400g', box, 310_000],
];

/** Scanners take a code of 13 digits only if the last one fits the others. */
function ean13(digits: string) {
  const sum = [...digits].reduce(
    (total, digit, index) => total + Number(digit) * (index % 2 === 0 ? 1 : 3),
    0,
  );
  return `${digits}${(10 - (sum % 10)) % 10}`;
}

/** What the chain sells. */
export const productsOf = perWorld((world: World): Product[] => {
  const random = createRandom(30);
  return range.map(([name, packages, price]) => {
    const identity = world.newId('Product');
    const number = String(identity.db_id).padStart(5, '0');
    return {
      ...identity,
      erp_sku: `P${number}`,
      barcode: ean13(`8936000${number}`),
      name,
      images: [world.picture(name)],
      erp_star: random.whole(0, 3),
      units: packages.map(([unit, size]) => ({ ...world.newId('Unit'), unit, size, price: price * size })),
    };
  });
});

export const findProduct = (world: World, skuOrBarcode: string) =>
  productsOf(world).find(({ erp_sku, barcode }) => erp_sku === skuOrBarcode || barcode === skuOrBarcode);

/** Whether what was scanned or typed is this product's own code or the barcode on its box. */
export const isCodeOf = (world: World, sku: string, code: string) =>
  findProduct(world, code)?.erp_sku === sku;

/** How much the ERP says a store has: the same each time, a few units of most products, none of some. */
export function stockOf(store: Store, product: Product, unit: Unit): number {
  const shelf = (store.db_id * 7 + product.db_id * 13) % 10;
  if (shelf === 0) return 0;
  return (shelf + unit.db_id * 3) % 12;
}
