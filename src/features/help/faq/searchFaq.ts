import { foldText } from '@/components/lists/foldText';

import type { FaqItem } from './FaqItem';

/** The topics and questions, however deep, whose name holds the text; capitals and accents don't matter. */
export function searchFaq(items: readonly FaqItem[], text: string): readonly FaqItem[] {
  if (!text) return items;
  const wanted = foldText(text);
  return items.flatMap((item) => [
    ...(foldText(item.name).includes(wanted) ? [item] : []),
    ...searchFaq(item.questions ?? [], text),
  ]);
}
