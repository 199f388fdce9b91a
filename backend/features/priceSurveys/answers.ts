import { defineFeature, type Call } from '../../defineFeature';
import { pageFrom1, record, records, Refusal } from '../../replies';
import { findProduct, productsOf, type Product } from '../../world/products';
import { competitors, priceSurveysOf, SOLD_OUT, type PriceSurvey, type ShelfPrice } from './priceSurveysOf';

interface Variant extends Pick<ShelfPrice, 'competitor_price' | 'competitor_discount_price'> {
  unit_code: string;
}

type NewSurvey = Omit<ShelfPrice, keyof Variant> & { product_sku: string; variants?: Variant[] };

const codeOfUnit = (unit: string) => unit.normalize('NFD').replace(/\p{M}/gu, '').toUpperCase();

function refuseFaults(price: ShelfPrice) {
  if (!competitors.some(({ id }) => id === Number(price.competitor_id))) {
    throw new Refusal('Đối thủ không tồn tại', 422);
  }
  if (!price.store_address?.trim()) throw new Refusal('Địa chỉ cửa hàng không được để trống', 422);
  const hasPrice = Boolean(price.competitor_price || price.competitor_discount_price);
  if (!hasPrice && price.sale_status !== SOLD_OUT) throw new Refusal('Giá khảo sát không hợp lệ', 422);
}

export default defineFeature((world) => {
  const { surveys, surveyOf, storeIdAt } = priceSurveysOf(world);

  const isOwn = ({ owner }: PriceSurvey, { employee }: Call) => owner === employee.employee_id;
  const told = ({ owner: _, ...survey }: PriceSurvey) => ({
    ...survey,
    competitor_name: competitors.find(({ id }) => id === Number(survey.competitor_id))?.name,
  });

  return {
    query: {
      openAppProduct({ search, page, limit }: { search?: string; page?: number; limit?: number }) {
        const part = (search ?? '').trim().toLowerCase();
        const found = productsOf(world).filter(({ erp_sku, name }: Product) =>
          `${erp_sku} ${name}`.toLowerCase().includes(part),
        );
        return pageFrom1(found, page, limit);
      },
    },
    mutation: {
      deleteProductResearchUnitMutation({ id }: { id: number }, call) {
        const place = surveys.findIndex((survey) => survey.db_id === id && isOwn(survey, call));
        if (place < 0) throw new Refusal('Khảo sát này không còn nữa');
        if (!surveys[place]!.can_modify)
          throw new Refusal('Khảo sát đã được tổng hợp nên không xoá được nữa');
        surveys.splice(place, 1);
        return true;
      },
    },
    types: { ProductVariant: { unit_code: ({ unit }: { unit: string }) => codeOfUnit(unit) } },
    rest: {
      'GET /merchandise/competitors/options': () => records(competitors),

      'GET /merchandise/product-research/employees'(
        { page, limit }: { page?: string; limit?: string },
        call,
      ) {
        const own = surveys.filter((survey) => isOwn(survey, call));
        return records(pageFrom1(own, page, limit).map(told));
      },

      'POST /merchandise/product-research'({ product_sku, variants = [], ...shelf }: NewSurvey, call) {
        const product = findProduct(world, product_sku);
        if (!product) throw new Refusal('Sản phẩm không tồn tại', 422);
        if (variants.length === 0) throw new Refusal('Chưa có giá nào được nhập', 422);
        const created = variants.map(({ unit_code, ...prices }) => {
          const unit = product.units.find((other) => codeOfUnit(other.unit) === unit_code);
          if (!unit) throw new Refusal(`Sản phẩm không có đơn vị ${unit_code}`, 422);
          const price = { ...shelf, ...prices };
          refuseFaults(price);
          return surveyOf(call.employee, product, unit, price);
        });
        surveys.unshift(...created);
        return record(told(created[0]!));
      },

      'PUT /merchandise/product-research/:uid'(
        {
          uid,
          competitor_store_id,
          ...changes
        }: Partial<ShelfPrice> & { uid: string; competitor_store_id: number | null },
        call,
      ) {
        const survey = surveys.find((other) => other.uid === uid && isOwn(other, call));
        if (!survey) throw new Refusal('Khảo sát này không còn nữa', 404);
        const changed = { ...survey, ...changes };
        refuseFaults(changed);
        return record(
          told(
            Object.assign(survey, changed, {
              store_id: competitor_store_id ?? storeIdAt(changed.store_address),
            }),
          ),
        );
      },
    },
  };
});
