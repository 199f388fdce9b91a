import { View } from 'react-native';

import { EmptyView } from '@/components/states/EmptyView';
import { pageInset } from '@/config/theme/Shapes';

import { ShiftCardFrame } from './ShiftCardFrame';

/** Stands where shifts would, as a card like theirs. */
export const NoShifts = ({ text = 'Bạn không có ca làm việc' }: { text?: string }) => (
  <View style={{ paddingHorizontal: pageInset }}>
    <ShiftCardFrame>
      <EmptyView text={text} />
    </ShiftCardFrame>
  </View>
);
