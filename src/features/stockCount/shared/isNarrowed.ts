import type { SkuChoice } from './SkuFilter';

/** Whether a filter leaves out any product. */
export const isNarrowed = ({ sku, status, day, employee }: SkuChoice<unknown, unknown>) =>
  Boolean(sku || status || day || employee);
