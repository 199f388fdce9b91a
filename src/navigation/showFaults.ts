/** A field that says what is wrong with it. */
export interface Fault {
  /** Tells how far down the window it stands. */
  findTop: (tell: (top: number) => void) => void;
  scrollTo: () => void;
}

const faults = new Set<Fault>();

export function addFault(fault: Fault) {
  faults.add(fault);
  return () => void faults.delete(fault);
}

/** Until then the fields say what is wrong with them. */
const DRAWN = 100;
/** Until then all of them have told where they are. */
const FOUND = 50;

/** Scrolls a form that can't be sent to the first of the fields that say why. */
export function showFaults() {
  setTimeout(() => {
    let first: { top: number; fault: Fault } | undefined;
    for (const fault of faults)
      fault.findTop((top) => {
        if (!first || top < first.top) first = { top, fault };
      });
    setTimeout(() => first?.fault.scrollTo(), FOUND);
  }, DRAWN);
}
