import { isSame } from '../../once/isSame';

/** Something that employees decide on, and how they are told of it when a colleague has changed it. */
export interface Fact<Seen, Now extends Seen> {
  of: (ticket: Seen) => unknown;
  inWords: (now: Now) => string;
}

/** What `changeOnce` compares of a ticket, and what it says has changed. */
export const factsOf = <Seen, Now extends Seen = Seen>(facts: readonly Fact<Seen, Now>[]) => ({
  watch: (ticket: Seen) => facts.map(({ of }) => of(ticket)),
  movedOn(now: Now, seen: Seen) {
    const changed = facts.filter(({ of }) => !isSame(of(now), of(seen)) || !isSame(of(seen), of(now)));
    const words = new Set(changed.map(({ inWords }) => inWords(now)));
    return `Yêu cầu vừa được cập nhật ở nơi khác: ${[...words].join(', ')}. Vui lòng xem lại trước khi thực hiện.`;
  },
});

/** What is now chosen of several things, by its name if that is known. */
export const chosen = (what: string, name?: string | null) => (name ? `${what} "${name}"` : what);

/** A text that was written or taken away. */
export const written = (name: string, text?: string | null) =>
  text ? `${name} "${text}"` : `${name} đã được xoá`;
