import { createRandom } from '../../world/createRandom';
import { perWorld, type World } from '../../world/createWorld';
import type { Employee } from '../../world/employees';
import type { Store } from '../../world/stores';
import { campaignsOf, type Campaign } from '../posm/campaignsOf';

interface Receipt {
  id: number;
  created_at: string;
  employee_id: string;
  employee_name: string;
  quantity: number;
  modified_image_url: string;
}

/** One kind of material that a store is to get for a campaign. */
export interface Delivery {
  id: number;
  campaign: Campaign;
  delivery: { name: string; modified_image_url: string | null };
  allocation_quantity: number;
  histories: Receipt[];
}

const materials = ['Poster A1', 'Thẻ kệ', 'Standee', 'Kệ trưng bày', 'Tờ rơi'];

export const receivedOf = ({ histories }: Delivery) =>
  histories.reduce((sum, { quantity }) => sum + quantity, 0);

/** What each store is to get, and has got, made when somebody first asks for it. */
export const deliveriesOf = perWorld((world: World) => {
  const known = new Map<Store, Delivery[]>();

  const createReceipt = (
    { employee_id, name }: Employee,
    quantity: number,
    modified_image_url: string,
    time = world.now(),
  ): Receipt => ({
    id: world.newId('DeliveryReceipt').db_id,
    created_at: time.format('YYYY-MM-DD HH:mm:ss'),
    employee_id,
    employee_name: name,
    quantity,
    modified_image_url,
  });

  function createDeliveries(store: Store) {
    const random = createRandom(store.db_id);
    const [manager] = world.staffOf(store, 'storeManager');
    return campaignsOf(world).flatMap((campaign, index) =>
      Array.from({ length: 1 + (index % 3) }, (_, place): Delivery => {
        const name = materials[(index + place) % materials.length]!;
        const allocation_quantity = random.whole(2, 20);
        const isWhole = campaign.status === 3;
        const first = isWhole ? allocation_quantity : Math.floor(allocation_quantity / 2);
        const came = world
          .now()
          .subtract(index + 1, 'day')
          .hour(9)
          .startOf('hour');
        return {
          id: store.db_id * 1000 + index * 10 + place,
          campaign,
          delivery: { name, modified_image_url: place === 2 ? null : world.picture(name) },
          allocation_quantity,
          histories:
            manager && (isWhole || (index + place) % 2 === 1)
              ? [createReceipt(manager, first, world.picture(`Đã nhận ${first}`), came)]
              : [],
        };
      }),
    );
  }

  function of(store: Store) {
    const deliveries = known.get(store) ?? createDeliveries(store);
    known.set(store, deliveries);
    return deliveries;
  }

  return {
    of,
    receive: (delivery: Delivery, employee: Employee, quantity: number, photo: string) =>
      void delivery.histories.unshift(createReceipt(employee, quantity, photo)),
  };
});
