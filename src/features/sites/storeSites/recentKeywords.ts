import { keepIfRoom } from '@/platform/keepIfRoom';
import { storage } from '@/platform/storage';

const MOST = 5;

/** What was last searched for, the newest first. */
export function recentKeywords(): readonly string[] {
  try {
    const kept: unknown = JSON.parse(storage.get('oldKeySearch') ?? '[]');
    return Array.isArray(kept) ? kept.map(String) : [];
  } catch {
    return [];
  }
}

export function keepKeyword(keyword: string) {
  if (!keyword.trim()) return;
  const kept = [keyword, ...recentKeywords()].slice(0, MOST);
  keepIfRoom({ oldKeySearch: JSON.stringify(kept) });
}
