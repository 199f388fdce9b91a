/** A quantity that has to fit into little room: 99, and from there on "99+". */
export const upTo = (most: number, quantity: number | null | undefined) =>
  (quantity ?? 0) > most ? `${most}+` : (quantity ?? 0);
