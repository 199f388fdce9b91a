import { Colors } from '@/config/theme/Colors';

/** Joins a unit to its promotions. Units after the fourth have none. */
export const unitColor = (position: number): string | undefined => Colors.colorDiscount[position];
