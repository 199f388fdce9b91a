import { Alert, type AlertButton, type AlertOptions } from 'react-native';

/**
 * The phone's own alert. Without buttons it has the system's confirming one.
 * The promise ends when the alert is closed and what its button started has ended.
 */
export const systemAlert = (
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  options?: AlertOptions,
) =>
  new Promise<void>((resolve) =>
    Alert.alert(
      title,
      message,
      buttons.map((button) => ({ ...button, onPress: () => resolve(button.onPress?.()) })),
      { ...options, onDismiss: () => resolve(options?.onDismiss?.()) },
    ),
  );
