/*
 * Turns the state of a counted product into a label and a colour.
 */
import { Colors } from '@/config/theme/Colors';

import type { StatusLook } from './shared/CountedProduct';

export const NOT_COUNTED = 0;
export const COUNTED = 1;

/** What the service calls a product's state, and how the app says it. */
const names: Readonly<Record<string, string>> = {
  Not_Count_Yet: 'Chưa kiểm',
  Counted: 'Đã kiểm',
  Reported: 'Đã xác nhận',
};

/**
 * Codes without an entry, and a missing code, end up red in lookOfCount.
 */
const colors: Readonly<Record<number, string>> = {
  [NOT_COUNTED]: Colors.orange,
  [COUNTED]: Colors.primaryKeyColor,
};

interface Counted {
  readonly status?: string | null;
  readonly db_status?: number | null;
}

/**
 * An unknown status is shown in the service's own word, a missing one as empty text.
 */
export const lookOfCount = ({ status, db_status }: Counted): StatusLook => ({
  text: names[status ?? ''] ?? status ?? '',
  color: colors[db_status ?? -1] ?? Colors.red,
});
