import { useEffect, useEffectEvent, useState } from 'react';

import { useOverlay } from '@/navigation/useOverlay';
import { IconButton } from '@/components/buttons/IconButton';
import { BarFrame } from '@/components/frame/BarFrame';
import type { ListSource } from '@/components/lists/ListSource';
import { RowList } from '@/components/lists/RowList';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { useToday } from '@/platform/useToday';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import type { AppNotification } from './AppNotification';
import { NotificationItem } from './NotificationItem';
import { NotificationModal } from './NotificationModal';
import { useCountUnread } from './shared/useCountUnread';
import { useOpenNotification } from './useOpenNotification';

interface Props {
  list: ListSource<AppNotification>;
  /** Starts to mark one notification read; it opens without waiting for that. */
  markRead: (notification: AppNotification) => void;
  markAllRead: () => Promise<void>;
  closeButton: 'Đã đọc' | 'Đóng';
}

/** The employee's notifications: what each is about, one tap away. */
export function NotificationCentre({ list, markRead, markAllRead, closeButton }: Props) {
  const [shown, setShown] = useState<AppNotification | null>(null);
  const openNotification = useOpenNotification(setShown);
  const dispatch = useAppDispatch();
  const { ask, busy, tellFailure } = useOverlay();
  const countUnread = useCountUnread();
  const recount = useEffectEvent(countUnread);
  // Some may have been read on another phone.
  useEffect(() => void recount(), []);

  const today = useToday();
  const isFromToday = ({ sentAt }: AppNotification) => dateText(sentAt, 'YYYY-MM-DD') === today;
  const todays = list.rows.filter(isFromToday);
  const rows = [...todays, ...list.rows.filter((row) => !isFromToday(row))];

  const askToMarkAll = () =>
    ask({
      title: 'Xác nhận',
      message: 'Bạn muốn đánh dấu đã xem tất cả thông báo',
      onYes: () =>
        void busy(markAllRead()).then(
          () => dispatch(actions.notificationReset({ count: 0 })),
          (error: unknown) => {
            tellFailure(error);
            // They may have been marked all the same.
            list.refresh();
            void countUnread();
          },
        ),
    });

  return (
    <BarFrame
      title="Thông báo"
      rightView={
        <IconButton
          materialIcon="playlist-check"
          label="Đánh dấu đã xem tất cả"
          size={30}
          color={Colors.whiteColor}
          onPress={askToMarkAll}
        />
      }
    >
      <RowList
        source={{ ...list, rows }}
        emptyText="Bạn chưa có thông báo"
        emptyIcon="bell-outline"
        headingOf={(row) => (todays.length === 0 ? null : isFromToday(row) ? 'Tin trong ngày' : 'Gần đây')}
        renderItem={(row) => (
          <NotificationItem
            item={row}
            onPress={() => {
              markRead(row);
              openNotification(row);
            }}
          />
        )}
      />
      {shown ? (
        <NotificationModal notification={shown} button={closeButton} onPress={() => setShown(null)} />
      ) : null}
    </BarFrame>
  );
}
