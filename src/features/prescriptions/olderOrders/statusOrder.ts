/** The status tabs of the orders, in their order; -1 stands for all. `type` is what the service filters by. */
export const statusOrder = [
  { key: -1, type: null, text: 'Tất cả', count: 'countAll' },
  { key: 0, type: 'Pending_Approve', text: 'Pending Approve', count: 'countPending' },
  { key: 1, type: 'Checked', text: 'Checked', count: 'countChecked' },
  { key: 2, type: 'Approved', text: 'Approved', count: 'countApproved' },
  { key: 3, type: 'Completed', text: 'Completed', count: 'countCompleted' },
  { key: 4, type: 'Cancelled', text: 'Cancelled', count: 'countCancelled' },
] as const;

export type OrderStatus = (typeof statusOrder)[number];

const colors: Readonly<Record<string, string>> = {
  Completed: '#4DD865',
  'Pending Approve': '#FF5B05',
  Approved: '#1890FF',
};

export const colorOfStatus = (status: string) => colors[status] ?? '#919191';
