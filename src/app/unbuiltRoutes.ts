/** Routes whose screens are still to come. Each says so when it is opened; a feature that arrives takes its lines away. */
export const unbuiltRoutes = [
  // Finance audit
  'ChooseAuditStore',
  'DetailAuditProductScreen',
  'ListProductInRegionScreen',
  'ListRegionAuditScreen',
  // Customer gifts and marketing refunds
  'GiftExchangeDetailScreen',
  'GiftExchangeSearchResultScreen',
  'GiftExchangeTabScreen',
  'GiftHistoryDetailScreen',
  'SCAN_OTP_SCREEN',
  // Training for learners
  'ClassTrainingOpenScreen',
  'DETAIL_LESSON_SCREEN',
  'DetailConfirmTrainingScreen',
  'DetailTrainingRegisterScreen',
  'FILTER_COURSE_TRAINING_ROUTE_SCREEN',
  'LIST_LEVEL_TRANING_SCREEN',
  'TAB_SUBJECT_OF_LEVEL_SCREEN',
  'TabTrainingRegisterScreen',
  'TrainingRegisterScheduleNewScreen',
  'TrainingRegisterScheduleScreen',
  // Surveys and competitor prices
  'EditPriceProductSurveyScreen',
  'ListProductSurveyScreen',
  'ScanProductScreen',
  'SearchAddressGooogleScreen',
  'SearchProductSurveyScreen',
  'SetPriceProductSurveyScreen',
] as const;

/** Their screens will say what they read; until then they may be given anything. */
export type UnbuiltRoutes = {
  [Name in (typeof unbuiltRoutes)[number]]: object | Record<string, unknown> | undefined;
};

declare module '@/store/nav/RouteParams' {
  interface RouteParams extends UnbuiltRoutes {}
}
