/** How round things are: what is pressed or filled in, and what holds other things. */
export const Corners = { control: 6, card: 10 } as const;

/** How far the contents of a page stay from its edges. */
export const pageInset = 12;
