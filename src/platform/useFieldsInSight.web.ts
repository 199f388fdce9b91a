import type { Ref } from 'react';
import type { ScrollView } from 'react-native';

/** A browser scrolls to the field by itself, which must not count as the drag that takes the focus away. */
export const useFieldsInSight = (ref?: Ref<ScrollView | null>) => ({ ref });
