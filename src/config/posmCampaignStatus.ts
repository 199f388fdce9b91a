import { Colors } from './theme/Colors';

/** Whether a campaign's places for advertising are taken. */
export const posmCampaignStatuses = [
  { value: 1, label: 'Booked', color: Colors.green },
  { value: 2, label: 'Reserved', color: Colors.orange },
  { value: 3, label: 'Closed', color: Colors.gray },
] as const;

export type PosmCampaignStatus = (typeof posmCampaignStatuses)[number];

export const posmCampaignStatusOf = (wanted: number | null | undefined) =>
  posmCampaignStatuses.find(({ value }) => value === wanted);
