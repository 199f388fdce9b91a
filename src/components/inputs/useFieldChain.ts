import { useRef, type Ref } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

export interface ChainedField extends Pick<
  TextInputProps,
  'returnKeyType' | 'submitBehavior' | 'onFocus' | 'onSubmitEditing'
> {
  ref: Ref<TextInput>;
}

/**
 * Leads from one field to the next: by the keyboard's own key, and with `next()` by a button of the screen, since an
 * iPhone's number pad has no such key.
 */
export function useFieldChain(names: readonly string[]) {
  const fields = useRef(new Map<string, TextInput>());
  const current = useRef<string>(null);

  function next() {
    const last = current.current === null ? -1 : names.indexOf(current.current);
    const following = fields.current.get(names[last + 1] ?? '');
    if (following) following.focus();
    else fields.current.get(current.current ?? '')?.blur();
  }

  return {
    next,
    field: (name: string): ChainedField => ({
      ref: (input) => {
        if (input) fields.current.set(name, input);
        return () => void fields.current.delete(name);
      },
      returnKeyType: 'next',
      submitBehavior: 'submit',
      onFocus: () => {
        current.current = name;
      },
      onSubmitEditing: next,
    }),
  };
}
