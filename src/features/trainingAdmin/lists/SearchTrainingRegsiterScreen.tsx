/*
 * Searches registrations by employee and opens each result on the screen that suits its state.
 * Nothing is queried until a text was handed in; a hint stands in place of the list until then. A
 * decision made from here refreshes both the results and the list of the screen that opened the
 * search.
 */
import { useState } from 'react';

import { StatusChip } from '@/components/details/StatusChip';
import { BarFrame } from '@/components/frame/BarFrame';
import { PagedList } from '@/components/lists/PagedList';
import { SearchField } from '@/components/lists/SearchField';
import { EmptyView } from '@/components/states/EmptyView';
import { Colors } from '@/config/theme/Colors';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { useRegistrations, type Registration } from '../registrations';
import { RegistrationCard } from './RegistrationCard';

export interface SearchTrainingParams {
  /** Called after a decision on something found. */
  onRefresh?: () => void;
}

/**
 * Anything but 1, null included, counts as still to be decided.
 */
const isApproved = ({ is_approved_supervisor }: Registration) => is_approved_supervisor === 1;

/** Finds registrations by their employee, approved or not. */
export function SearchTrainingRegsiterScreen() {
  const { onRefresh } = useRoute<'SearchTrainingRegsiterScreen'>().params;
  /** Nothing is asked for before something was typed. */
  const [search, setSearch] = useState<string>();
  // No tracking_status is given, so waiting and approved registrations are both found. The query
  // is skipped as long as search is undefined.
  const registrations = useRegistrations(
    { employee_name_like: search },
    { limit: 20, skip: search === undefined },
  );
  const dispatch = useAppDispatch();

  // Handed to the decision screen in place of the opener's own callback, since two lists are out
  // of date after a decision.
  function refresh() {
    registrations.refresh();
    onRefresh?.();
  }
  // An approved registration is only looked at, so its screen gets no callback.
  const open = (item: Registration) =>
    dispatch(
      isApproved(item)
        ? actions.navDetailTrainingIsConfirmedScreen({ item })
        : actions.navConfirmTrainingRegisterScreen({ item, onRefresh: refresh }),
    );

  return (
    <BarFrame title="Tìm kiếm đăng ký đào tạo">
      <SearchField
        value={search ?? ''}
        onSearch={setSearch}
        delay={1000}
        maxLength={30}
        autoFocus
        placeholder="Nhập tên hoặc ID để tìm kiếm học viên…"
      />
      {search === undefined ? (
        <EmptyView icon="account-search" text="Tìm được cả đăng ký chờ duyệt và đã duyệt" />
      ) : (
        <PagedList
          source={registrations}
          emptyText="Không tìm thấy kết quả"
          renderItem={(registration) => (
            <RegistrationCard
              registration={registration}
              mark={isApproved(registration) ? <StatusChip text="ĐÃ DUYỆT" color={Colors.green} /> : null}
              action={{
                text: isApproved(registration) ? 'Chi tiết' : 'Duyệt đăng ký',
                // The chip, this button's text and the screen it opens all go by isApproved, so
                // they agree for every row.
                onPress: () => open(registration),
              }}
            />
          )}
        />
      )}
    </BarFrame>
  );
}
