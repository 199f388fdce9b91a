/*
 * Shows the page frames and the navigation bar as they look under different status bar heights.
 * Phone replaces the safe area insets for what it contains, so the frames can be compared without
 * changing device. The bare NavBar at the end stands outside any Phone and takes the insets of its
 * surroundings.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { IconButton } from '@/components/buttons/IconButton';
import { BarFrame } from '@/components/frame/BarFrame';
import { BarTitle } from '@/components/frame/BarTitle';
import { ElevatedView } from '@/components/frame/ElevatedView';
import type { GuideData } from '@/components/frame/GuideData';
import { NavBar } from '@/components/frame/NavBar';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';

/**
 * Description and data are left empty: it is passed just so that a frame has a guide at all. The
 * second ScreenFrame omits it, which gives the case without one.
 */
const guide: GuideData = { module_name: 'Hàng cận date', des_1: '', data: [] };

/**
 * Components inside that read the insets from this context get statusBar as the top value and 0
 * for the other sides, in place of the real ones. The box is 380 high and clips what overflows, so
 * a frame cannot spill over the next one.
 */
const Phone = ({ statusBar, children }: { statusBar: number; children: ReactNode }) => (
  <SafeAreaInsetsContext value={{ top: statusBar, bottom: 0, left: 0, right: 0 }}>
    <View style={{ height: 380, marginBottom: 24, overflow: 'hidden' }}>{children}</View>
  </SafeAreaInsetsContext>
);

/**
 * Has no top margin, which is why the BarFrame sample puts a 16 high spacer before it.
 */
const Card = () => (
  <ElevatedView elevation={2} style={{ margin: 16, marginTop: 0, padding: 16, borderRadius: 8 }}>
    <Text>Panadol Extra 500 mg, hộp 15 vỉ</Text>
  </ElevatedView>
);

export const Frames = () => (
  <>
    <Phone statusBar={0}>
      <ScreenFrame title="Lịch sử cận date" guide={guide}>
        <Card />
      </ScreenFrame>
    </Phone>
    <Phone statusBar={59}>
      <ScreenFrame title="Danh sách yêu cầu chờ quản lý khu vực xác nhận">
        <Card />
      </ScreenFrame>
    </Phone>
    <Phone statusBar={24}>
      <BarFrame
        title="Yêu cầu bảo trì"
        guide={guide}
        rightView={<IconButton materialIcon="filter-variant" size={26} color={Colors.white} />}
      >
        <View style={{ height: 16 }} />
        <Card />
      </BarFrame>
    </Phone>
    <NavBar
      leftButton={<IconButton icon="arrow-left" size={24} color={Colors.white} />}
      body={<BarTitle style={{ alignSelf: 'center' }}>Quét mã</BarTitle>}
      rightView={<IconButton materialIcon="flashlight" size={24} color={Colors.white} label="Đèn pin" />}
    />
  </>
);
