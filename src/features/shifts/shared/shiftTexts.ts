import { formatNumber } from '@/components/utils/numbers';

type Text = string | null | undefined;

const hour = (time: Text) => time?.slice(0, 5) ?? '--:--';

/** "07:00:00" and "15:30:00" -> "07:00 - 15:30" */
export const hoursText = (start: Text, end: Text) => (start || end ? `${hour(start)} - ${hour(end)}` : '');

/** 30600 seconds -> "8 giờ 30 phút" */
export function workedTimeText(seconds: number | null | undefined) {
  if (!seconds || seconds <= 0) return '0 phút';
  const minutes = Math.floor(seconds / 60);
  return `${Math.floor(minutes / 60)} giờ ${minutes % 60} phút`;
}

/** 25.5 days -> "25,5" */
export const countText = (count: number | null | undefined) => formatNumber(count, { mark: '.' }) || '–';
