/**
 * Calls back for each error that nothing has caught, as in a tap or a timer, and lets the app go on. By itself an
 * iPhone would close it, and an Android leave a white page in its place.
 */
export function surviveFaults(onFault: (fault: unknown) => void) {
  const tellPhone = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((fault) => {
    onFault(fault);
    tellPhone(fault, false);
  });
  return () => ErrorUtils.setGlobalHandler(tellPhone);
}
