interface Engine {
  enablePromiseRejectionTracker: (options: {
    allRejections: true;
    onUnhandled: (id: number, fault: unknown) => void;
  }) => void;
}

/**
 * Calls back for each error that nothing has caught, as in a tap or a timer, and lets the app go on. By itself an
 * iPhone would close it, and an Android leave a white page in its place; what an `async` function throws, neither
 * would mention.
 */
export function surviveFaults(onFault: (fault: unknown) => void) {
  const tellPhone = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((fault, isFatal) => {
    onFault(fault);
    // While the app is developed, nothing ends with a fatal error, and only such a one is shown over the app.
    tellPhone(fault, __DEV__ && isFatal);
  });
  const { HermesInternal: engine } = globalThis as { HermesInternal?: Engine };
  // While the app is developed, React Native mentions it.
  if (!__DEV__)
    engine?.enablePromiseRejectionTracker({
      allRejections: true,
      onUnhandled: (_, fault) => onFault(fault),
    });
  return () => ErrorUtils.setGlobalHandler(tellPhone);
}
