import { Alert, type AlertButton } from 'react-native';

/** The phone's own alert. Without buttons it has the system's confirming one. */
export const systemAlert = (title: string, message?: string, buttons?: AlertButton[]) =>
  Alert.alert(title, message, buttons);

/** On a phone the system draws its alerts itself. */
export const SystemAlertHost = () => null;
