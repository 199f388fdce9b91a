import { lookOfSlip } from './slipStatus';

test('a slip is called what its service calls it, whatever number stands for that there', () => {
  expect(lookOfSlip({ status: 'New', db_status: 1 }).text).toBe('Mới');
});
