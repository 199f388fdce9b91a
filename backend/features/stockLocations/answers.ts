import { defineFeature } from '../../defineFeature';
import { pageFrom1, Refusal } from '../../replies';
import { findProduct, productsOf, type Product } from '../../world/products';
import { issuesOf, placesOf } from './placesOf';

interface Shelf {
  warehouse: string;
  product_code: string;
  location_code: string;
}

const SOLVE = 'confirmSolveStockLocationIssueRequest';

/** Where the warehouse's products lie, and what its workers found wrong there. */
export default defineFeature((world) => {
  const places = placesOf(world);
  const issues = issuesOf(world);

  function placesIn(warehouse: string, code: string) {
    if (!world.stores.some((store) => store.code === warehouse)) throw new Refusal('Không tìm thấy kho');
    const product = findProduct(world, code);
    return { product, found: (product && places.get(product)) ?? [] };
  }

  function productAt({ warehouse, product_code, location_code }: Shelf) {
    const { product, found } = placesIn(warehouse, product_code);
    const place = found.find((one) => one.location_code === location_code.trim().toUpperCase());
    if (!product || !place) return null;
    const issue = issues.find(
      (one) =>
        one.status === 0 &&
        one.warehouse === warehouse &&
        one.product_code === product.erp_sku &&
        one.location_code === place.location_code,
    );
    return {
      id: `StockLocation-${warehouse}-${place.id}`,
      db_id: product.db_id,
      name: product.name,
      erp_sku: product.erp_sku,
      images: product.images,
      product_code: product.erp_sku,
      location_code: place.location_code,
      quantity: place.quantity,
      unit: place.unit,
      issue_type: issue?.issue_type ?? null,
      issue_request_id: issue?.db_id ?? null,
      productWithBatch: found,
    };
  }

  return {
    query: {
      getProductStockLocation: (shelf: Shelf) => productAt(shelf),
      getLocationsBelongToWarehouse: ({ warehouse, product_code }: Omit<Shelf, 'location_code'>) =>
        placesIn(warehouse, product_code).found,
      getStockLocationIssueRequests: ({
        status,
        page,
        limit,
      }: {
        status?: number | null;
        page?: number;
        limit?: number;
      }) =>
        pageFrom1(
          issues.filter((issue) => status == null || issue.status === status),
          page,
          limit,
        ),
      warehouseAuditProduct: ({ sku, page, limit }: { sku?: string; page?: number; limit?: number }) =>
        pageFrom1(
          productsOf(world)
            .filter(({ erp_sku }) => erp_sku.includes((sku ?? '').trim().toUpperCase()))
            .map((product: Product) => ({
              id: `WarehouseAuditProduct-${product.db_id}`,
              db_id: product.db_id,
              product_id: product.db_id,
              product,
            })),
          page,
          limit,
        ),
    },
    mutation: {
      createStockLocationIssueRequest({
        issue_type,
        note,
        ...shelf
      }: Shelf & { issue_type: number; note?: string | null }) {
        const product = productAt(shelf);
        if (!product) throw new Refusal('Sản phẩm không nằm ở vị trí này');
        if (issue_type !== 1 && issue_type !== 2) throw new Refusal('Loại lỗi không hợp lệ');
        issues.unshift({
          ...world.newId('StockIssue'),
          warehouse: shelf.warehouse,
          product_code: product.product_code,
          location_code: product.location_code,
          issue_type,
          status: 0,
          created_at: world.now().format('DD/MM/YYYY HH:mm'),
          note: note ?? '',
        });
        return true;
      },
      confirmSolveStockLocationIssueRequest(
        { issue_request_multi }: { issue_request_multi?: (number | null)[] | null },
        { permissions },
      ) {
        if (!permissions.includes(SOLVE)) throw new Refusal('Bạn không có quyền xác nhận', 403);
        const solved = issues.filter(({ db_id }) => issue_request_multi?.includes(db_id));
        if (solved.length === 0) throw new Refusal('Không tìm thấy lỗi vị trí');
        for (const issue of solved) issue.status = 1;
        return true;
      },
    },
  };
});
