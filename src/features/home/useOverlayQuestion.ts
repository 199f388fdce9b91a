import { useEffect, useEffectEvent } from 'react';

import { useOverlayPermission } from '@/components/utils/useOverlayPermission';
import { useOverlay } from '@/navigation/useOverlay';
import { os } from '@/platform/os';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** Asks once whether the app may draw over others. Android shows a page of its settings for it, so we say why first. */
export function useOverlayQuestion() {
  const answer = useAppSelector((state) => state.permissionOverlay.isEnableOverlay);
  const askSystem = useOverlayPermission();
  const dispatch = useAppDispatch();
  const { ask } = useOverlay();

  const begin = useEffectEvent(() => {
    if (os !== 'android' || answer !== null) return;
    ask({
      title: 'Thông báo quan trọng',
      message: 'Cho phép ứng dụng hiện thông báo quan trọng khi bạn đang dùng ứng dụng khác?',
      yes: 'Cho phép',
      no: 'Không',
      onYes: () => void askSystem(),
      onNo: () => dispatch(actions.saveEnableOverlay({ isEnabled: false })),
    });
  });
  useEffect(() => begin(), []);
}
