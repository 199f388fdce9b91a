import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { Colors } from '@/config/theme/Colors';
import { useInsets } from '@/platform/useInsets';

import { IconButton } from '../buttons/IconButton';
import { BackButton } from './BackButton';
import { BarTitle } from './BarTitle';
import type { FrameProps } from './FrameProps';
import { GuideButton } from './GuideButton';
import { HeaderBar } from './HeaderBar';
import { Page } from './Page';

interface ScreenFrameProps extends FrameProps {
  /** Opens the guide in a way of the screen's own. */
  onViewGuide?: () => void;
  /** Takes the place of the guide and the close button. */
  rightView?: ReactNode;
}

const buttonsWidth = 100;

/** A screen with its title on a brand-coloured corner, and the way out at the right. */
export function ScreenFrame({
  title,
  guide,
  showCamera,
  onViewGuide,
  onPress,
  rightView,
  children,
}: ScreenFrameProps) {
  const closeButton = { materialIcon: 'close', size: 30, color: Colors.charcoal_grey } as const;
  return (
    <Page backgroundColor={Colors.pale_grey}>
      <BrandCorner opacity={0.06} />
      <HeaderBar
        backgroundColor={Colors.transparent}
        style={{ marginBottom: 10 }}
        leftButton={<BrandCorner />}
        body={<BarTitle style={{ marginLeft: 16, marginRight: 28 }}>{title}</BarTitle>}
        rightView={
          rightView ?? (
            <View style={{ flexDirection: 'row', justifyContent: 'flex-end', width: buttonsWidth }}>
              {guide && <GuideButton guide={guide} showCamera={showCamera} color={Colors.charcoal_grey} />}
              {onViewGuide && (
                <IconButton
                  materialIcon="help-circle-outline"
                  size={30}
                  color={Colors.charcoal_grey}
                  onPress={onViewGuide}
                />
              )}
              {onPress ? <IconButton {...closeButton} onPress={onPress} /> : <BackButton {...closeButton} />}
            </View>
          )
        }
      />
      {children}
    </Page>
  );
}

/**
 * Solid where the title stands on it; below the bar only a tint, so that whatever a screen shows there can be read.
 * The bar cuts its own copy off at its lower edge, however tall its title makes it.
 */
function BrandCorner({ opacity = 1 }: { opacity?: number }) {
  const { width } = useWindowDimensions();
  const { top } = useInsets();
  return (
    <View style={[StyleSheet.absoluteFill, { overflow: 'hidden' }]}>
      <Svg width={width} height={top + 320} opacity={opacity}>
        <Path
          d={`M0 0H${width}V${top}H${width - buttonsWidth}L${width / 2} ${top + 200}L0 ${top + 320}z`}
          fill={Colors.primaryKeyColor}
        />
      </Svg>
    </View>
  );
}
