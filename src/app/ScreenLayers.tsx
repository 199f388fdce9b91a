import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ScreenStack, ScreenStackItem } from 'react-native-screens';

import type { RouteRecord } from '@/store/nav/router';

export interface ScreenLayersProps {
  routes: readonly RouteRecord[];
  renderScreen: (route: RouteRecord, isOnTop: boolean) => ReactNode;
  /** The phone closed a screen by itself, by a swipe from the edge. */
  onDismissed: (key: string) => void;
}

/** The opened screens, one above the other, moved by the phone's own transitions. */
export function ScreenLayers({ routes, renderScreen, onDismissed }: ScreenLayersProps) {
  return (
    <ScreenStack style={styles.fill}>
      {routes.map((route, index) => (
        <ScreenStackItem
          key={route.key}
          screenId={route.key}
          activityState={2}
          headerConfig={{ hidden: true }}
          gestureEnabled={index > 0}
          style={StyleSheet.absoluteFill}
          onDismissed={() => onDismissed(route.key)}
        >
          {renderScreen(route, index === routes.length - 1)}
        </ScreenStackItem>
      ))}
    </ScreenStack>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
