/*
 * Ties the help screens to their parameters and to the code that loads them. HelpRoutes is the
 * single list of names: it is merged into the app's RouteParams, and it types the loader table.
 */
import type { RouteTable } from '@/navigation/ScreenLoader';
import type { GuideParams } from '@/components/frame/GuideData';

import type { FaqParams } from './faq/FaqQuestionListScreen';

export interface HelpRoutes {
  GUIDE_SCREEN: GuideParams;
  FAQ_CATEGORY_SCREEN: undefined;
  /** The topic. */
  FAQ_LIST_SCREEN: FaqParams;
  /** The question. */
  FAQ_DETAIL_SCREEN: FaqParams;
}

/**
 * Declaration merging is what lets useRoute<'GUIDE_SCREEN'>() know its parameters.
 */
declare module '@/store/nav/RouteParams' {
  interface RouteParams extends HelpRoutes {}
}

/**
 * The dynamic imports run when a loader is called, so importing this table does not itself load
 * the screens.
 */
export const helpRoutes: RouteTable<HelpRoutes> = {
  GUIDE_SCREEN: async () => (await import('./guide/GuideScreen')).GuideScreen,
  FAQ_CATEGORY_SCREEN: async () => (await import('./faq/FaqCategoryScreen')).FaqCategoryScreen,
  FAQ_LIST_SCREEN: async () => (await import('./faq/FaqQuestionListScreen')).FaqQuestionListScreen,
  FAQ_DETAIL_SCREEN: async () => (await import('./faq/FaqAnswerScreen')).FaqAnswerScreen,
};
