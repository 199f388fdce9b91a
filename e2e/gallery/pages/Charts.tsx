/*
 * Draws four line charts from fixed data: a long series, a very short one, two named series side
 * by side, and a single point of value zero.
 */
import { View } from 'react-native';

import { Card } from '@/components/Card';
import { LineChart } from '@/components/charts/LineChart';
import { pageInset } from '@/config/theme/Shapes';

/**
 * Index 0 becomes '01-03' and index 23 becomes '24-03'; padStart keeps the labels equally wide.
 */
const days = Array.from({ length: 24 }, (_, index) => `${String(index + 1).padStart(2, '0')}-03`);
/**
 * Grows as a square, from 0 through 3 and 12 up to 1587 at index 23.
 */
const sum = days.map((_, index) => index * index * 3);

export const Charts = () => (
  <View style={{ paddingHorizontal: pageInset }}>
    <Card>
      <LineChart labels={days} lines={[{ values: sum }]} />
    </Card>
    <Card>
      <LineChart labels={['01-03', '02-03', '03-03']} lines={[{ values: [5, 5, 12] }]} />
    </Card>
    <Card>
      <LineChart
        labels={['T10', 'T11', 'T12', 'T1', 'T2', 'T3']}
        lines={[
          { name: 'Doanh thu', values: [120, 135, 190, 210, 90, 160].map((value) => value * 1000000) },
          { name: 'Mục tiêu', values: [110, 130, 180, 200, 150, 150].map((value) => value * 1000000) },
        ]}
      />
    </Card>
    <Card>
      <LineChart labels={['18-03']} lines={[{ values: [0] }]} />
    </Card>
  </View>
);
