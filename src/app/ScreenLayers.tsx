import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ScreenStack, ScreenStackItem } from 'react-native-screens';

import type { RouteRecord } from '@/store/nav/router';
import { CoversContext } from '@/navigation/useBackPress';

export interface ScreenLayersProps {
  routes: readonly RouteRecord[];
  renderScreen: (route: RouteRecord, isOnTop: boolean) => ReactNode;
  /** The phone closed a screen by itself, by a swipe from the edge. */
  onDismissed: (key: string) => void;
}

/** The opened screens, one above the other, moved by the phone's own transitions. */
export const ScreenLayers = ({ routes, renderScreen, onDismissed }: ScreenLayersProps) => (
  <ScreenStack style={styles.fill}>
    {routes.map((route, index) => (
      <ScreenLayer
        key={route.key}
        routeKey={route.key}
        canBeSwiped={index > 0 && route.routeName !== 'Login'}
        onDismissed={() => onDismissed(route.key)}
      >
        {renderScreen(route, index === routes.length - 1)}
      </ScreenLayer>
    ))}
  </ScreenStack>
);

interface LayerProps {
  routeKey: string;
  canBeSwiped: boolean;
  onDismissed: () => void;
  children: ReactNode;
}

function ScreenLayer({ routeKey, canBeSwiped, onDismissed, children }: LayerProps) {
  const [covers, setCovers] = useState(0);
  return (
    <ScreenStackItem
      screenId={routeKey}
      activityState={2}
      headerConfig={{ hidden: true }}
      replaceAnimation="push"
      gestureEnabled={canBeSwiped && covers === 0}
      // Newer iPhones would take every move to the right for the way back, a slider's among them.
      fullScreenSwipeEnabled={false}
      style={StyleSheet.absoluteFill}
      onDismissed={onDismissed}
    >
      <CoversContext value={setCovers}>{children}</CoversContext>
    </ScreenStackItem>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
