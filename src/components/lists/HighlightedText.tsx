import type { TextProps } from '../Text';
import { Text } from '../Text';
import { splitMatches } from './splitMatches';

interface HighlightedTextProps extends Omit<TextProps, 'children'> {
  text: string | null | undefined;
  /** What was typed to find it. */
  search: string;
}

/** A text that was found, with what was searched for in a heavier face. */
export const HighlightedText = ({ text, search, ...look }: HighlightedTextProps) => (
  <Text {...look}>
    {splitMatches(text ?? '', search).map((part, index) =>
      // Every second part is a match.
      index % 2 ? (
        <Text key={index} face="demiBold">
          {part}
        </Text>
      ) : (
        part
      ),
    )}
  </Text>
);
