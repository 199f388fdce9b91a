import { View } from 'react-native';

import { BarTitle } from '@/components/frame/BarTitle';
import { HeaderBar } from '@/components/frame/HeaderBar';
import { Icon } from '@/components/icons/Icon';
import { Colors } from '@/config/theme/Colors';

/** The bar of the club's drafted screens: its chevron is only drawn, and the phone's back button leaves them. */
export const ClubBar = ({ title }: { title: string }) => (
  <HeaderBar
    leftButton={
      <View style={{ paddingHorizontal: 8 }}>
        <Icon materialIcon="chevron-left" size={32} color={Colors.white} />
      </View>
    }
    body={<BarTitle>{title}</BarTitle>}
  />
);
