import { auditsOf } from '../../../../backend/features/storeAudit/auditsOf';
import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend('storeManager');

const pastAudits = () => {
  const { world } = current.backend;
  return auditsOf(world).pastOf(world.stores[0]!);
};

test('a past result is shown as it was then, and nothing can be counted for it any more', async () => {
  const [, past] = pastAudits();
  const line = past!.lines.find(({ product }) => product.erp_sku === 'P00002')!;
  Object.assign(line.lastResult!, { difference_quantity: -17, audit_time: '2026-01-05 09:41:00' });

  const app = await openScreen('HISTORY_CHECK_SUM_SCREEN');
  await app.tap(past!.code);
  await app.tap('P00002');
  await app.see('05-01-2026, 09:41');
  await app.see(/-17/);
  expect(app.sees('Kiểm lại')).toBe(false);

  await app.tap('Lịch sử kiểm kê');
  await app.see(/05\/01\/2026 09:41/);
});

test('a past audit is narrowed by code, day and employee; a cleared filter shows all of it again', async () => {
  const [past] = pastAudits();
  const { pharmacist, storeManager } = current.backend.world.people;
  past!.lines.find(({ product }) => product.erp_sku === 'P00011')!.lastResult!.audit_user = pharmacist;
  const questions = () =>
    current.backend.calls('GetHistoryProductsStoreAuditQuery').map(({ variables }) => variables);
  const app = await openScreen('HISTORY_CHECK_SUM_SCREEN');
  await app.tap(past!.code);
  await app.tap('Bộ lọc');
  await app.type('Mã SKU', 'P00011');
  await app.tap('Đã duyệt');
  await app.tap('Trần Minh Khoa');
  await app.tap('Áp dụng bộ lọc');
  await app.see('Không có sản phẩm');
  expect(questions().at(-1)).toMatchObject({
    store_audit_id: past!.db_id,
    search_keyword: 'P00011',
    filter_mode: 2,
    audit_user: storeManager.db_id,
  });
  await app.tap('Bộ lọc');
  await app.tap('Xoá hết');
  await app.tap('Áp dụng bộ lọc');
  await app.see('P00001');
});
