import { maintenanceComments } from '@/features/maintenance/maintenanceApi';

import { maintenancesOf } from '../../../../../backend/features/maintenance/createMaintenances';
import { withBackend } from '../../../../../jest/withBackend';

const current = withBackend();

test.each([
  ['more than a page', 130, 100],
  ['exactly a page', 100, 100],
  ['more than the service sends at once', 130, 50],
])('all comments are found where there are %s', async (_, count, most) => {
  const { world } = current.backend;
  const ticket = maintenancesOf(world).find(({ store }) => store === world.stores[0])!;
  const author = world.people.pharmacist;
  ticket.comments = Array.from({ length: count }, (_each, index) => ({
    ...{ author, content: `${index}` },
    created_at: '2026-12-23T09:00:00+07:00',
  }));
  const fetched = global.fetch;
  global.fetch = ((address: string, options?: RequestInit) =>
    fetched(address.replace('limit=100', `limit=${most}`), options)) as typeof fetch;
  const found = await maintenanceComments.load({ ticket_id: ticket.id });
  expect(found.map(({ content }) => content)).toEqual(ticket.comments.map(({ content }) => content));
});
