import type { FaqItem } from './FaqItem';

/** Those whose name holds the text, in capitals or not. */
export const searchFaq = (items: readonly FaqItem[], text: string) =>
  items.filter(({ name }) => name.toLowerCase().includes(text.toLowerCase()));
