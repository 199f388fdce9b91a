/*
 * Makes up where each product lies in the warehouse, batch by batch, and a history of problems
 * reported about those shelves. The issues are built from the places, so an issue names a product
 * together with the shelf of that product's first batch.
 */
import { createRandom } from '../../world/createRandom';
import { perWorld, type World } from '../../world/createWorld';
import { productsOf, type Product } from '../../world/products';

/** One batch of a product, on one shelf. */
export interface Place {
  id: string;
  batch_id: string;
  expire_date: string;
  quantity: number;
  unit: string;
  location_code: string;
}

export interface StockIssue {
  id: string;
  db_id: number;
  warehouse: string;
  product_code: string;
  location_code: string;
  issue_type: number;
  status: number;
  created_at: string;
  note: string;
}

const ISSUES = 130;
const notes = ['Hàng nằm ở kệ bên cạnh', 'Đếm thiếu 2 thùng', 'Kệ trống', '', 'Lẫn lô khác', 'Thừa 1 thùng'];

/** Where each product lies. All warehouses are laid out alike. */
export const placesOf = perWorld((world: World) => {
  const random = createRandom(43);
  const shelf = () =>
    `${random.oneOf(['A', 'B', 'C', 'D'])}${random.whole(1, 9)}-${String(random.whole(1, 24)).padStart(2, '0')}`;
  // Products get one, two or three batches in turn, and a second batch is left empty, with
  // quantity 0. Batch numbers step by 7 per product, more than three batches need, so they never
  // clash: index 1 gives LO2607 and LO2608.
  return new Map<Product, Place[]>(
    productsOf(world).map((product, index) => [
      product,
      Array.from({ length: 1 + (index % 3) }, (_, number) => ({
        id: `${product.id}-batch-${number + 1}`,
        batch_id: `LO${2600 + index * 7 + number}`,
        expire_date: world.now().add(random.whole(4, 30), 'month').format('YYYY-MM-DD'),
        quantity: number === 1 ? 0 : random.whole(5, 120),
        unit: product.units[0]!.unit,
        location_code: shelf(),
      })),
    ]),
  );
});

export const issuesOf = perWorld((world: World) => {
  const places = [...placesOf(world)];
  // Built from the oldest, 650 hours ago, to the newest, 5 hours ago, then reversed so that the
  // newest comes first. The first 60 built have status 1; after them only every fourth has.
  return Array.from({ length: ISSUES }, (_, index): StockIssue => {
    const [product, [place]] = places[(index * 11) % places.length]!;
    return {
      ...world.newId('StockIssue'),
      warehouse: world.depot.code,
      product_code: product.erp_sku,
      location_code: place!.location_code,
      issue_type: 1 + (index % 2),
      status: index < 60 ? 1 : index % 4 === 0 ? 1 : 0,
      created_at: world
        .now()
        .subtract((ISSUES - index) * 5, 'hour')
        .format('DD/MM/YYYY HH:mm'),
      note: notes[index % notes.length]!,
    };
  }).reverse();
});
