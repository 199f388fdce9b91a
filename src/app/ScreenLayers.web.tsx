import { StyleSheet, View } from 'react-native';

import type { ScreenLayersProps } from './ScreenLayers';

/** In the browser the lower screens keep their state, hidden. */
export function ScreenLayers({ routes, renderScreen }: ScreenLayersProps) {
  return routes.map((route, index) => {
    const isOnTop = index === routes.length - 1;
    return (
      <View key={route.key} style={[StyleSheet.absoluteFill, !isOnTop && styles.hidden]}>
        {renderScreen(route, isOnTop)}
      </View>
    );
  });
}

/** Not `display: none`, which forgets how far a list was scrolled. The types know the phones' styles only. */
const styles = StyleSheet.create({ hidden: { visibility: 'hidden' } as object });
