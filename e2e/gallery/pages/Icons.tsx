/*
 * Draws the whole set of custom glyphs as a wrapping grid, each at size 48, at its default size
 * and with its name, so a glyph added to either table appears without a change here.
 */
import { View } from 'react-native';

import type { MyIconName } from '@/components/icons/glyphs';
import { lineGlyphs, solidGlyphs } from '@/components/icons/glyphs';
import { MyIcon } from '@/components/icons/MyIcon';
import { Text } from '@/components/Text';

/**
 * Spreading both tables into one object leaves a name found in both only once, so names can serve
 * as React keys. The cast is needed because Object.keys is typed as string[].
 */
const names = Object.keys({ ...lineGlyphs, ...solidGlyphs }) as MyIconName[];

export function Icons() {
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
      {names.map((name) => (
        <View key={name} style={{ width: 90, alignItems: 'center', padding: 8 }}>
          <MyIcon name={name} size={48} />
          <MyIcon name={name} />
          <Text size={10}>{name}</Text>
        </View>
      ))}
    </View>
  );
}
