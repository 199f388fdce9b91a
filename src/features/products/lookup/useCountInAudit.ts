import { useOwnStore } from '@/components/stores/useOwnStore';
import { kpiStoreClient } from '@/data/rest/clients';
import { restResult, saysCode200 } from '@/data/rest/restResult';
import { useOpenAuditProduct } from '@/features/storeAudit/shared/useOpenAuditProduct';
import { useOverlay } from '@/navigation/useOverlay';

async function mayAudit(store_code: string | null | undefined) {
  const call = kpiStoreClient.get({
    query: '/store-audits/employee-permission',
    variables: { store_code, lang: 'vi' },
  });
  return (await restResult<{ is_allowed?: boolean }>(call, saysCode200)).record?.is_allowed === true;
}

/** Opens a product in the audit of the employee's store: to count it, or to see what was counted. */
export function useCountInAudit() {
  const ownStore = useOwnStore();
  const { busy, tell, tellFailure } = useOverlay();
  const openProduct = useOpenAuditProduct();

  async function open(product_id: number, store_code: string | null | undefined) {
    try {
      if (await mayAudit(store_code))
        await openProduct({ product_id }, { missing: 'Sản phẩm không hợp lệ', button: 'OK' });
      else tell({ message: 'Bạn không có quyền thực hiện chức năng này', button: 'Đồng ý' });
    } catch (error) {
      tellFailure(error, { button: 'Đồng ý' });
    }
  }

  return (product_id: number) => {
    const store = ownStore();
    // One overlay for both calls.
    if (store) void busy(open(product_id, store.code));
  };
}
