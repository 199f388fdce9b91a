import { useEffect, useState } from 'react';
import { Alert, AppState, Text, View, type AlertButton } from 'react-native';

import { forgetAlerts } from '@/platform/systemAlert';

interface PhoneAlert {
  title: string;
  message?: string;
  buttons: AlertButton[];
}

/**
 * The phone draws its alerts itself; for tests they can be read and pressed like all else. As on an Android there is
 * one at a time, and none that comes while the app is away.
 */
export function PhoneAlerts() {
  const [alert, setAlert] = useState<PhoneAlert>();
  useEffect(() => {
    const spy = jest
      .spyOn(Alert, 'alert')
      .mockImplementation((title, message, buttons = [{ text: 'OK' }]) => {
        if (AppState.currentState !== 'background') setAlert({ title, message, buttons });
      });
    return () => {
      spy.mockRestore();
      forgetAlerts();
    };
  }, []);

  if (!alert) return null;
  const press = ({ onPress }: AlertButton) => {
    setAlert(undefined);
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
