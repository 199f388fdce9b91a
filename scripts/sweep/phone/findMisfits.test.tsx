import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { FlatList, Text, View } from 'react-native';

import { findMisfits } from './findMisfits';
import { layOut } from './layOut';
import { smallestPhone } from './phones';

const row = () => <Text style={{ height: 300 }}>Ca sáng</Text>;

const misfits: Record<string, ReactElement> = {
  'breaks "12/2026" of "Tháng 12/2026" in two': <Text style={{ width: 50 }}>Tháng 12/2026</Text>,
  'cuts off "Doanh thu hôm nay"': <Text style={{ width: 80, height: 20 }}>Doanh thu hôm nay</Text>,
  'has "Lưu" out of the screen': <Text style={{ left: 300 }}>Lưu</Text>,
  'has "Lưu" under the system\'s bar': (
    <Text style={{ marginTop: 'auto' }} onPress={() => {}}>
      Lưu
    </Text>
  ),
  'has no room for "Ca sáng"': <View style={{ height: 200 }}>{row()}</View>,
  'can\'t scroll to the end of "Ca sáng Ca sáng Ca sáng"': (
    <FlatList
      keyboardShouldPersistTaps="handled"
      data={[1]}
      renderItem={row}
      contentContainerStyle={{ height: 600 }}
    />
  ),
};

test.each(Object.entries(misfits))('%s', async (misfit, page) => {
  render(<View style={{ flex: 1 }}>{page}</View>);
  const views = [screen.toJSON() ?? []].flat();
  expect(findMisfits(await layOut(views, smallestPhone), smallestPhone)).toEqual([misfit]);
});
