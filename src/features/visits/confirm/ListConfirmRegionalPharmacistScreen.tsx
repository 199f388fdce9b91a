import { useState } from 'react';

import { MissingStore } from '@/components/stores/MissingStore';
import { useRealStore } from '@/components/stores/useRealStore';
import type { ConfirmRegionalPharmacistGraphqlListConfirmQuery } from '@/__generated__/ConfirmRegionalPharmacistGraphqlListConfirmQuery.graphql';
import { IconButton } from '@/components/buttons/IconButton';
import { DialogContainer } from '@/components/dialogs/DialogContainer';
import { ThanksDialog } from '@/components/dialogs/ThanksDialog';
import { BarFrame } from '@/components/frame/BarFrame';
import { PagedList } from '@/components/lists/PagedList';
import { SwipeRow } from '@/components/lists/SwipeRow';
import { useListNews } from '@/components/lists/useListNews';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { EmptyRetryView } from '@/components/states/EmptyRetryView';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { useOverlay } from '@/navigation/useOverlay';
import { useSubmit } from '@/navigation/useSubmit';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { GUIDE_CONFIRM_DSKV } from '@/features/help/shared/guides/GUIDE_CONFIRM_DSKV';

import { boundsOf, useShownDay } from '../useShownDay';
import { answerVisit, visitAnswerNews, visitsQuery, type StoreVisit } from './answerVisit';
import { groupList, type VisitRow } from './groupList';
import { VisitRowCard } from './VisitRowCard';

const canAnswer = ({ apiPermissions }: StoreVisit) =>
  apiPermissions?.[0] === 'createStoreUserTrackingConfirmation';

/** Regional pharmacists say when they were at the store; the store says whether it was so. */
export function ListConfirmRegionalPharmacistScreen() {
  const dispatch = useAppDispatch();
  const store = useRealStore();
  const by = useAppSelector((state) => state.user.employee_id);
  const { day, openCalendar } = useShownDay();
  const search = { store_id: store?.db_id, ...boundsOf(day) };
  const visits = usePagedQuery<ConfirmRegionalPharmacistGraphqlListConfirmQuery>(visitsQuery, search, {
    limit: 40,
    skip: !store,
  });
  useListNews(visitAnswerNews, visits);
  const [isThanking, setIsThanking] = useState(false);
  const { ask } = useOverlay();
  const submit = useSubmit();

  const accept = (visit: VisitRow) =>
    ask({
      title: 'Xác nhận',
      message: 'Bạn có chắc chắn muốn xác nhận ca làm việc này?',
      no: 'Hủy',
      onYes: () =>
        void submit({
          send: () => answerVisit({ visit, search, isTrue: true, by }),
          onSent: () => setIsThanking(true),
          failure: { fallback: 'Xử lý không thành công, vui lòng thử lại' },
        }),
    });

  const reject = (visit: VisitRow) =>
    dispatch(
      actions.navRejectRegionalPharmacistScreen({
        data: visit,
        search,
        returnFromRejectRegionalPharmacistScreen: setIsThanking,
      }),
    );

  function closeThanks() {
    setIsThanking(false);
    visits.refresh();
  }

  return (
    <BarFrame
      title="Xác Nhận DSKV Tại Cửa Hàng"
      guide={GUIDE_CONFIRM_DSKV}
      rightView={
        <IconButton
          materialIcon="calendar-text"
          label="Chọn ngày"
          size={30}
          color={Colors.white}
          onPress={openCalendar}
        />
      }
    >
      {store ? (
        <PagedList
          source={{ ...visits, rows: groupList(visits.rows) }}
          header={
            <Text color={Colors.warm_grey} style={{ padding: 12, textAlign: 'center' }}>
              Ngày {day.format('DD-MM-YYYY')}
              {visits.rows.some(canAnswer) ? '. Vuốt thẻ sang trái để trả lời.' : null}
            </Text>
          }
          empty={<EmptyRetryView onRetryPress={visits.refresh} />}
          renderItem={(visit) => (
            <SwipeRow
              actions={
                canAnswer(visit)
                  ? [
                      {
                        materialIcon: 'close',
                        label: 'Từ chối',
                        color: Colors.red,
                        onPress: () => reject(visit),
                      },
                      {
                        materialIcon: 'check',
                        label: 'Xác nhận',
                        color: Colors.blue,
                        onPress: () => accept(visit),
                      },
                    ]
                  : []
              }
            >
              <VisitRowCard visit={visit} />
            </SwipeRow>
          )}
        />
      ) : (
        <MissingStore />
      )}
      <DialogContainer visible={isThanking} onBack={closeThanks}>
        <ThanksDialog onBtnPress={closeThanks} />
      </DialogContainer>
    </BarFrame>
  );
}
