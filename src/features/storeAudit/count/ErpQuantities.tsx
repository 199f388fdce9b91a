import { useState } from 'react';
import { graphql } from 'relay-runtime';

import type { CheckOnhandQuantityFromErpQuery } from '@/__generated__/CheckOnhandQuantityFromErpQuery.graphql';
import { Button } from '@/components/buttons/Button';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { PagedList } from '@/components/lists/PagedList';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { pageInset } from '@/config/theme/Shapes';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { UnitCount } from '@/features/stockCount/shared/UnitCount';
import { useAppSelector } from '@/store/hooks';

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
  productId: number | null | undefined;
}

/** A button that shows what the ERP holds of a product in the employee's store. */
export function ErpQuantities({ productId }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Button text="Số lượng AX" outlined onPress={() => setIsOpen(true)} />
      <BottomSheet visible={isOpen} title="Số lượng AX" height={380} onClose={() => setIsOpen(false)}>
        {isOpen && productId != null ? <Quantities productId={productId} /> : null}
      </BottomSheet>
    </>
  );
}

function Quantities({ productId }: { productId: number }) {
  const store_id = useAppSelector(({ user }) => user.store?.db_id ?? 0);
  const answer = useGraphQuery<CheckOnhandQuantityFromErpQuery>(
    query,
    { store_id, product_id: productId },
    { force: true },
  );
  return (
    <PagedList
      source={listOfQuery(answer, answer.data?.checkOnhandQuantityFromErp, ({ id }) => id)}
      contentContainerStyle={{ paddingHorizontal: pageInset }}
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
