import type { ReactNode } from 'react';

import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';

import { IconButton } from '../buttons/IconButton';
import { BackButton } from './BackButton';
import { BarTitle } from './BarTitle';
import type { FrameProps } from './FrameProps';
import { GuideButton } from './GuideButton';
import { HeaderBar } from './HeaderBar';
import { Page } from './Page';

interface BarFrameProps extends FrameProps {
  /** How many a long title may take, before it is cut. */
  titleLines?: number;
  /** Further buttons, at the right of the bar. */
  rightView?: ReactNode;
}

/** A screen under a brand-coloured bar with the way back at the left. */
export function BarFrame({
  title,
  titleLines,
  guide,
  showCamera,
  onPress,
  rightView,
  children,
}: BarFrameProps) {
  return (
    <Page backgroundColor={Colors.f7f7f9}>
      <HeaderBar
        leftButton={
          onPress ? (
            <IconButton icon="arrow-left" size={24} color={Colors.white} onPress={onPress} />
          ) : (
            <BackButton />
          )
        }
        body={
          <BarTitle numberOfLines={titleLines} style={guide || rightView ? null : { marginRight: pageInset }}>
            {title}
          </BarTitle>
        }
        rightView={
          <>
            {guide && <GuideButton guide={guide} showCamera={showCamera} />}
            {rightView}
          </>
        }
      />
      {children}
    </Page>
  );
}
