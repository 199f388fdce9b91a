import type { Call } from '../../defineFeature';
import { defineFeature } from '../../defineFeature';
import { Refusal } from '../../replies';
import type { Store } from '../../world/stores';
import { campaignsOf, type Campaign } from '../posm/campaignsOf';
import { placesOf, type Place } from '../posm/placesOf';
import { ownStore, posmReply } from '../posm/posmReply';
import { deliveriesOf, receivedOf, type Delivery } from './deliveriesOf';

interface Search {
  store: string;
  name?: string;
  status?: string;
}

interface StoreCampaign {
  store: string;
  campaign: string;
}

const has = (text: string, wanted = '') => text.toLowerCase().includes(wanted.trim().toLowerCase());

const isOn = ({ id }: Campaign, campaign: string) => id === Number(campaign);

function channelReport(places: readonly Place[]) {
  const booked = places.filter(({ campaign }) => campaign);
  return {
    name_vi: places[0]!.channel.name_vi,
    totalPositions: places.length,
    totalHasAds: booked.length,
    totalNoAds: places.length - booked.length,
    positions: places.map(({ name, campaign }) => ({
      name,
      isBooked: campaign !== null,
      campaign: campaign ? [campaign] : [],
    })),
  };
}

const allocated = (delivery: Delivery) => ({
  id: delivery.id,
  allocation_quantity: delivery.allocation_quantity,
  received_quantity: receivedOf(delivery),
});

/** How a store's places for advertising are used, and what material it is sent for them. */
export default defineFeature((world) => {
  const deliveries = deliveriesOf(world);
  /** The campaigns whose posters have come, by store. */
  const postersIn = new Map<Store, Set<Campaign>>();

  function findCampaign({ store, campaign }: StoreCampaign, call: Call) {
    const own = ownStore(store, call);
    const found = campaignsOf(world).find((known) => isOn(known, campaign));
    if (!found) throw new Refusal('Không tìm thấy chương trình');
    const received = postersIn.get(own) ?? new Set();
    postersIn.set(own, received);
    return { found, received };
  }

  function findDelivery(id: string, { employee }: Call) {
    const found = employee.stores.flatMap(deliveries.of).find((delivery) => delivery.id === Number(id));
    if (!found) throw new Refusal('Không tìm thấy đợt giao POSM');
    return found;
  }

  return {
    rest: {
      'GET /posm/report/list/:store': posmReply(({ store, name }: Search, call) => {
        const places = placesOf(world)(ownStore(store, call));
        const channels = new Set(places.map(({ channel }) => channel.name_vi));
        return [...channels]
          .filter((channel) => has(channel, name))
          .map((name_vi) => channelReport(places.filter(({ channel }) => channel.name_vi === name_vi)));
      }),

      'GET /posm/report/positionList/:store/:campaign': posmReply(
        ({ store, campaign }: StoreCampaign, call) =>
          placesOf(world)(ownStore(store, call))
            .filter((place) => place.campaign && isOn(place.campaign, campaign))
            .map(({ name, channel, isStuck, width, height, image_url }) => ({
              position_name: name,
              ...channel,
              posm_qr_status: Number(isStuck),
              position: { width, height, image_url },
            })),
      ),

      'PUT /posm/report/updateReceivingStatus/:store/:campaign': posmReply((wanted: StoreCampaign, call) => {
        const { found, received } = findCampaign(wanted, call);
        received.add(found);
      }),

      'GET /posm/report/campaignDetails/:store,:campaign': posmReply((wanted: StoreCampaign, call) => {
        const { found, received } = findCampaign(wanted, call);
        return { ...found, receiving_status: Number(received.has(found)) };
      }),

      'GET /posm/mobile/posm/delivery/list/:store': posmReply(({ store, name, status }: Search, call) => {
        const sent = new Set(deliveries.of(ownStore(store, call)).map(({ campaign }) => campaign));
        return [...sent].filter(
          (campaign) => has(campaign.name, name) && (!status || campaign.status === Number(status)),
        );
      }),

      'GET /posm/mobile/delivery/detail/:store/:campaign': posmReply(
        ({ store, campaign }: StoreCampaign, call) => {
          const sent = deliveries.of(ownStore(store, call)).filter((one) => isOn(one.campaign, campaign));
          if (sent.length === 0) throw new Refusal('Không tìm thấy chương trình');
          return {
            name: sent[0]!.campaign.name,
            campaign_delivery: sent.map((one) => ({ ...allocated(one), delivery: one.delivery })),
          };
        },
      ),

      'GET /posm/mobile/delivery/campaignDelivery/:id': posmReply(({ id }: { id: string }, call) => {
        const delivery = findDelivery(id, call);
        const { campaign, histories } = delivery;
        return { ...allocated(delivery), campaign: { id: campaign.id, name: campaign.name }, histories };
      }),

      'POST /posm/mobile/posm/delivery/update': posmReply(
        ({ id, quantity }: { id: string; quantity: string }, call) => {
          const delivery = findDelivery(id, call);
          const [photo] = call.files;
          if (!photo) throw new Refusal('Bạn chưa gửi ảnh');
          if (!/^\d+$/.test(quantity)) throw new Refusal('Số lượng không hợp lệ');
          deliveries.receive(delivery, call.employee, Number(quantity), photo.url);
        },
      ),
    },
  };
});
