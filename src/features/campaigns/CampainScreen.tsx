/*
 * Lists store campaigns, narrowed by a name and by one task status. Both filters are state that
 * goes into the variables of the paged source, and that source supplies the rows and the total
 * above them. Pressing a card opens its detail, along with the number of tasks completed so far
 * and a callback that refreshes this list.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Card } from '@/components/Card';
import { DetailText } from '@/components/details/DetailText';
import { StatusChip } from '@/components/details/StatusChip';
import { ChoiceChips } from '@/components/filters/ChoiceChips';
import { BarFrame } from '@/components/frame/BarFrame';
import { PagedList } from '@/components/lists/PagedList';
import { SearchField } from '@/components/lists/SearchField';
import { usePagedList } from '@/components/lists/usePagedList';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { STORE_TASK, storeTaskStatuses, type StoreTaskStatus } from '@/config/campaignStatus';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';
import { GUIDE_STORE_EXECUTION } from '@/features/help/shared/guides/GUIDE_STORE_EXECUTION';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { ListCampainApi, type StoreCampaign } from './campaignApi';
import { daysText } from './daysText';

/**
 * What the list asks besides its page: a null name means no search by name, while a status is
 * always sent.
 */
interface Question {
  name: string | null;
  store_task_status: number;
}

/** The programmes that give stores something to photograph, by how far the store has come. */
export function CampainScreen() {
  const [name, setName] = useState('');
  // Starts with the first status and is never empty, so the list shows one status at a time; the
  // chips get a null allText to match.
  const [status, setStatus] = useState<StoreTaskStatus>(storeTaskStatuses[0]);
  // The third type argument is what comes beside the rows, here the number of campaigns. An empty
  // search field is sent as null and not as an empty string.
  const campaigns = usePagedList<StoreCampaign, Question, number>({
    loadPage: ListCampainApi,
    limit: 8,
    variables: { name: name || null, store_task_status: status.value },
    keyOf: ({ uid }) => uid,
  });
  const dispatch = useAppDispatch();

  // The total is left out while `beside` is undefined, but a total of 0 is shown, since the test
  // is for undefined and not for a falsy value.
  return (
    <BarFrame title="Store Campaign" guide={GUIDE_STORE_EXECUTION}>
      <SearchField placeholder="Nhập tên chương trình" delay={null} value={name} onSearch={setName} />
      <ChoiceChips
        isLine
        allText={null}
        options={storeTaskStatuses}
        keyOf={({ value }) => value}
        labelOf={(option) => option.name}
        value={status}
        onChange={setStatus}
      />
      {campaigns.beside === undefined ? null : (
        <Text color={Colors.warm_grey} style={styles.total}>
          {campaigns.beside} chương trình
        </Text>
      )}
      <PagedList
        source={campaigns}
        emptyText="Không có dữ liệu"
        renderItem={(campaign) => (
          <CampaignCard
            campaign={campaign}
            status={status}
            onPress={() =>
              dispatch(
                actions.navChangeScreen({
                  screenName: 'DETAIL_CAMPAIN_SCREEN',
                  uid: campaign.uid,
                  completed: completedOf(campaign),
                  onCompleted: campaigns.refresh,
                }),
              )
            }
          />
        )}
      />
    </BarFrame>
  );
}

/**
 * Counts the completed tasks of a campaign, with a missing list giving 0. The card's progress and
 * the `completed` parameter of the detail screen both come from here, so the two agree when the
 * detail is opened.
 */
const completedOf = ({ store_tasks }: StoreCampaign) =>
  (store_tasks ?? []).filter(({ status }) => status === STORE_TASK.COMPLETED).length;

/**
 * The status comes from the filter, not from the campaign: the list was asked for that status, so
 * each card wears the same chip.
 */
interface CardProps {
  campaign: StoreCampaign;
  /** The one that the list is filtered by. */
  status: StoreTaskStatus;
  onPress: () => void;
}

function CampaignCard({ campaign, status, onPress }: CardProps) {
  const tasks = campaign.store_tasks ?? [];
  // With 2 of 3 tasks completed the card reads 2/3 in red, and with 3 of 3 it turns green. The
  // colour depends on the two counts being equal, not on the status in the chip.
  const done = completedOf(campaign);
  return (
    <Card onPress={onPress}>
      <Title>{campaign.name}</Title>
      <DetailText label="Thời gian:" value={daysText(campaign)} />
      <DetailText label="Phòng ban:" value={campaign.department_name} />
      <DetailText label="Bộ phận:" value={campaign.section_name} />
      <DetailText
        label="Hoàn thành:"
        value={`${done}/${tasks.length}`}
        color={done === tasks.length ? Colors.green_25_172_0 : Colors.red2}
      />
      <StatusChip text={status.name} color={status.color} />
    </Card>
  );
}

const styles = StyleSheet.create({ total: { paddingHorizontal: pageInset, paddingVertical: 4 } });
