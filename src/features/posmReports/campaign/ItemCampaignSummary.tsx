import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { IconText } from '@/components/details/IconText';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { Colors } from '@/config/theme/Colors';

import { campaignStatusText } from './campaignStatusText';

export interface CampaignSummary {
  name?: string | null;
  /** 0: none. */
  status?: number | null;
  /** How many of its places still wait for their material, and how many have it. */
  total_no_posm_campaign?: number | null;
  total_had_posm_campaign?: number | null;
}

interface Props {
  data: CampaignSummary;
  index: number;
  /** 1 for the last row of a list. */
  isEndList?: number;
  onPress: (index: number) => void;
}

/** A campaign of a store, and how far its material is put up. */
export function ItemCampaignSummary({ data, index, isEndList, onPress }: Props) {
  const status = campaignStatusText(data.status);
  return (
    <Card style={[styles.card, isEndList === 1 && styles.last]} onPress={() => onPress(index)}>
      <View style={styles.facts}>
        <Title>{data.name}</Title>
        {status ? <Text>{`Trạng thái : ${status}`}</Text> : null}
        <IconText
          materialIcon="close-circle-outline"
          iconColor={Colors.red}
          text={`Chưa dán POSM : ${data.total_no_posm_campaign ?? ''}`}
        />
        <IconText
          materialIcon="check-circle-outline"
          iconColor={Colors.green}
          text={`Đã dán POSM: ${data.total_had_posm_campaign ?? ''}`}
        />
      </View>
      <Icon materialIcon="chevron-down" size={24} color={Colors.warm_grey} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center' },
  last: { marginBottom: 40 },
  facts: { flex: 1, gap: 6 },
});
