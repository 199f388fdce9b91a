/** Animations run beside the app's own thread. */
export const useNativeDriver = true;
