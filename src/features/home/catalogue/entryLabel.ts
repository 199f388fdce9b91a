import type { MenuHomeEntry } from '@/store/home/menuHomeSlice';

/** Names carry the line breaks of a narrow tile; shown elsewhere, or in large letters, they break by themselves. */
export const entryLabel = ({ name }: MenuHomeEntry) => name.replace(/\s+/g, ' ');
