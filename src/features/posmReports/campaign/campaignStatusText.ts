/** What a campaign is to a store; nothing where it has no status. */
export const campaignStatusText = (status?: number | null) =>
  status ? (status === 1 ? 'Booked' : status === 2 ? 'Reserved' : 'Close') : null;
