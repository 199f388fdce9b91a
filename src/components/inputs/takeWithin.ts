interface Limits {
  /** What stands in the field. It may be longer than what can be typed. */
  value: string;
  maxLength: number;
  /** Makes of a typed or pasted text what it stands for. */
  read: (text: string) => string;
  onTake: (text: string) => void;
}

/**
 * Takes a typed or pasted text, and refuses one that is too long. The limit of a phone's own field would cut it, before
 * anybody could leave out what needn't count: of "0903 000 111" it would lose a digit.
 */
export const takeWithin =
  ({ value, maxLength, read, onTake }: Limits) =>
  (text: string) => {
    const taken = read(text);
    if (taken.length <= Math.max(maxLength, value.length)) onTake(taken);
  };
