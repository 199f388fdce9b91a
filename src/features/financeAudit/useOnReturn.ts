import { useOnChange } from '@/components/utils/useOnChange';
import { useRoute } from '@/navigation/useRoute';

/** Reacts whenever the employee comes back from a screen above this one. */
export function useOnReturn(react: () => void) {
  const { isOnTop } = useRoute();
  useOnChange(isOnTop, () => isOnTop && react());
}
