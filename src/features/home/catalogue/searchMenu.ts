import { foldText } from '@/components/lists/foldText';
import type { MenuHomeEntry } from '@/store/home/menuHomeSlice';

import type { CatalogueSection } from './menusHome';

/** One result a section: the first name that holds the text as typed, else the first without regard to accents. */
export const searchMenu = (sections: readonly CatalogueSection[], text: string): MenuHomeEntry[] =>
  sections.flatMap(({ data }) => {
    const exact = data.find(({ name }) => name.toLowerCase().includes(text.toLowerCase()));
    return exact ?? data.find(({ name }) => foldText(name).includes(foldText(text))) ?? [];
  });
