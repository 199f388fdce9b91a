/*
 * Lists the campaigns that send material to the store, with a search by name and a choice of
 * status. The chosen status and a count of taps are kept here: the status becomes the filter in
 * StoreSearchScreen's question, the count becomes its edition. A tap on a card opens the
 * confirmation screen for that campaign.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { StatusChip } from '@/components/details/StatusChip';
import { ChoiceChips } from '@/components/filters/ChoiceChips';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import {
  posmCampaignStatuses,
  posmCampaignStatusOf,
  type PosmCampaignStatus,
} from '@/config/posmCampaignStatus';
import { Colors } from '@/config/theme/Colors';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { runOf } from '../campaignDays';
import { CardLine } from '../CardLine';
import { StoreSearchScreen } from '../StoreSearchScreen';
import { ListDeliveryPosmApi, type PosmDeliveryCampaign } from './deliveryApi';

/** The campaigns whose material is sent to the employee's store. */
export function DeliveryPosmScreen() {
  // Null until a chip is chosen; the filter then carries a null status as well.
  const [status, setStatus] = useState<PosmCampaignStatus | null>(null);
  /** A tap on the chosen status loads it anew. */
  const [taps, setTaps] = useState(0);
  const dispatch = useAppDispatch();
  return (
    <StoreSearchScreen
      title="Xác nhận POSM"
      placeholder="Nhập tên campaign cần tìm kiếm"
      filter={{ status: status?.value ?? null }}
      tabs={
        <ChoiceChips
          isLine
          options={posmCampaignStatuses}
          keyOf={({ value }) => value}
          labelOf={({ label }) => label}
          value={status}
          onChange={(next) => {
            setStatus(next);
            // Counts a tap on the status already chosen too, where setStatus alone would change
            // nothing. Two taps on one chip take the edition from 0 to 1 and then to 2, and each
            // new value remounts the list.
            setTaps(taps + 1);
          }}
        />
      }
      edition={taps}
      load={ListDeliveryPosmApi}
      renderItem={(item) => (
        <CampaignCard
          campaign={item}
          onPress={() =>
            dispatch(actions.navChangeScreen({ screenName: 'CONFIRM_DELIVERY_POSM_SCREEN', item }))
          }
        />
      )}
    />
  );
}

function CampaignCard({ campaign, onPress }: { campaign: PosmDeliveryCampaign; onPress: () => void }) {
  // A status for which nothing is found leaves the chip out.
  const status = posmCampaignStatusOf(campaign.status);
  return (
    <Card onPress={onPress}>
      <View style={styles.head}>
        {status ? <StatusChip text={status.label} color={status.color} /> : null}
        <Text face="medium" color={Colors.primaryKeyColor} style={styles.more}>
          Xem chi tiết
        </Text>
      </View>
      <Title>{campaign.name}</Title>
      <CardLine label="Brand:" value={campaign.brands?.[0]?.name} />
      <CardLine label="Từ ngày:" value={runOf(campaign)} />
    </Card>
  );
}

/**
 * The auto margin keeps the link at the right edge even when no chip stands before it; with
 * space-between a lone link would sit at the left.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center' },
  more: { marginLeft: 'auto' },
});
