import { defineFeature } from '../../defineFeature';

const types = ['L', 'S', 'S'];

export default defineFeature(() => ({
  query: {
    transporterDeliveryTotesWaitingConfirmQuery(
      { notify_action_id }: { notify_action_id?: string },
      { employee },
    ) {
      if (notify_action_id !== 'delivery-1') return null;
      const [to_store] = employee.stores;
      const truck_id = '51C-123.45';
      return {
        notify_action_id,
        truck_id,
        to_store,
        type_l_quantity: 1,
        type_s_quantity: 2,
        type_c_quantity: 0,
        total_quantity: types.length,
        totes: types.map((type, index) => ({
          tote_id: `${type}00${index + 1}`,
          type,
          from_location: 'KHO TỔNG',
          to_location: to_store?.code,
          seal_number: `SEAL-${index + 1}`,
          truck_id,
          wait_for_check: true,
        })),
      };
    },
  },
}));
