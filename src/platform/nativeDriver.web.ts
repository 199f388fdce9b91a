/** The browser has no such driver, and warns of it. */
export const useNativeDriver = false;
