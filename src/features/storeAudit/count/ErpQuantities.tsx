/*
 * Fetches the ERP's figures only on demand. The button opens a sheet, which then mounts
 * Quantities, and that runs the query for the product and the store it was found in; closing the
 * sheet unmounts it again.
 */
import { useState } from 'react';
import { graphql } from 'relay-runtime';

import type { CheckOnhandQuantityFromErpQuery } from '@/__generated__/CheckOnhandQuantityFromErpQuery.graphql';
import { Button } from '@/components/buttons/Button';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { PagedList } from '@/components/lists/PagedList';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { UnitCount } from '@/features/stockCount/shared/UnitCount';

import type { ProductOfStore } from '../shared/StoreAuditItemUtils';

/**
 * Both ids are required, so the query can't be run for a product without a product_id; the sheet
 * stays empty then.
 */
const query = graphql`
  query CheckOnhandQuantityFromErpQuery($store_id: Int!, $product_id: Int!) {
    checkOnhandQuantityFromErp(store_id: $store_id, product_id: $product_id) {
      id
      stock_quantity
      unit_web_name
      store_stock_quantity
    }
  }
`;

interface Props {
  product: ProductOfStore;
}

/** A button that shows what the ERP holds of a product in the store where it was found. */
export function ErpQuantities({ product: { product_id, store } }: Props) {
  // Decides about the request as well as the sheet: while it is false, Quantities isn't rendered
  // and nothing is asked.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Button text="Số lượng AX" outlined onPress={() => setIsOpen(true)} />
      <BottomSheet visible={isOpen} title="Số lượng AX" height={380} onClose={() => setIsOpen(false)}>
        {isOpen && product_id != null ? <Quantities product_id={product_id} store_id={store.db_id} /> : null}
      </BottomSheet>
    </>
  );
}

/**
 * Its props are the query's variables and are passed on as they are, so a further prop would end
 * up in the query. A row sets stock_quantity, as the ERP's number, beside store_stock_quantity as
 * the count.
 */
function Quantities(place: CheckOnhandQuantityFromErpQuery['variables']) {
  const answer = useGraphQuery<CheckOnhandQuantityFromErpQuery>(query, place, { force: true });
  return (
    <PagedList
      source={listOfQuery(answer, answer.data?.checkOnhandQuantityFromErp, ({ id }) => id)}
      renderItem={(unit) => (
        <UnitCount
          unit={unit.unit_web_name}
          erpQuantity={unit.stock_quantity}
          erpName="SL tại AX:"
          count={unit.store_stock_quantity}
        />
      )}
    />
  );
}
