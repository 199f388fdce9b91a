/** In a browser the screen's code may be long in coming. */
export const useFirstScreen = () => true;
