import { useEffect, useState, type ComponentProps } from 'react';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';

import { ChoiceChips } from '@/components/filters/ChoiceChips';
import { SearchField } from '@/components/lists/SearchField';
import { pageInset } from '@/config/theme/Shapes';

interface Props extends ComponentProps<typeof SearchField> {
  /** What people often search for: offered while the field is in use. */
  suggestions?: readonly string[];
}

/** Long enough for a tap on a suggestion, which the field loses its focus to. */
const LINGER = 200;

export function TicketSearch({ suggestions, ...field }: Props) {
  const [isFocused, setIsFocused] = useState(false);
  const [isOffering, setIsOffering] = useState(false);
  const [taken, setTaken] = useState(0);

  useEffect(() => {
    const timer = setTimeout(() => setIsOffering(isFocused), isFocused ? 0 : LINGER);
    return () => clearTimeout(timer);
  }, [isFocused]);

  return (
    <>
      <SearchField
        // What was typed gives way to a suggestion, also to the one that is searched for already.
        key={taken}
        {...field}
        // On a scanner handset the field keeps the focus for the next code.
        onSearch={(text) => {
          if (text) setIsFocused(false);
          field.onSearch(text);
        }}
        delay={null}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
      />
      {suggestions && isOffering ? (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          style={styles.suggestions}
          contentContainerStyle={styles.chips}
        >
          <ChoiceChips
            allText={null}
            options={suggestions}
            keyOf={(text) => text}
            labelOf={(text) => text}
            value={null}
            onChange={(text) => {
              Keyboard.dismiss();
              setIsFocused(false);
              setTaken(taken + 1);
              field.onSearch(text.toLowerCase());
            }}
          />
        </ScrollView>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  // With the keyboard up, there is still some of the list to see.
  suggestions: { flexGrow: 0, maxHeight: 210 },
  chips: { paddingHorizontal: pageInset, paddingVertical: 6 },
});
