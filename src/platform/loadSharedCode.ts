/** On a phone all code is there from the start. */
export const isSharedCodeHere = () => true;

export const loadSharedCode = () => Promise.resolve();
