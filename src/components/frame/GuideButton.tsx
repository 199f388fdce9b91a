import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';
import { Colors } from '@/config/theme/Colors';

import { IconButton } from '../buttons/IconButton';
import type { GuideData, GuideParams } from './GuideData';

interface GuideButtonProps {
  guide: GuideData;
  showCamera?: GuideParams['showCamera'];
  color?: string;
}

export function GuideButton({ guide, showCamera, color = Colors.white }: GuideButtonProps) {
  const dispatch = useAppDispatch();
  const params: GuideParams = { data: guide, showCamera };
  const openGuide = () => dispatch(actions.navChangeScreen({ screenName: 'GUIDE_SCREEN', ...params }));
  return <IconButton materialIcon="help-circle-outline" size={30} color={color} onPress={openGuide} />;
}
