import { useEffect, useState } from 'react';
import { Alert, Text, View, type AlertButton } from 'react-native';

interface PhoneAlert {
  title: string;
  message?: string;
  buttons: AlertButton[];
}

/** The phone draws its alerts itself; for tests they can be read and pressed like all else. */
export function PhoneAlerts() {
  const [alerts, setAlerts] = useState<PhoneAlert[]>([]);
  useEffect(() => {
    const spy = jest
      .spyOn(Alert, 'alert')
      .mockImplementation((title, message, buttons = [{ text: 'OK' }]) =>
        setAlerts((open) => [...open, { title, message, buttons }]),
      );
    return () => spy.mockRestore();
  }, []);

  const alert = alerts.at(-1);
  if (!alert) return null;
  const press = ({ onPress }: AlertButton) => {
    setAlerts((open) => open.filter((other) => other !== alert));
    onPress?.();
  };
  return (
    <View accessibilityViewIsModal>
      <Text>{alert.title}</Text>
      <Text>{alert.message}</Text>
      {alert.buttons.map((button) => (
        <Text key={button.text} accessibilityRole="button" onPress={() => press(button)}>
          {button.text}
        </Text>
      ))}
    </View>
  );
}
