/** On a phone the system draws its alerts itself. */
export const SystemAlertHost = () => null;
