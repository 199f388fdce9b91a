import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { TextValueSpaceBetween } from '@/components/details/TextValueSpaceBetween';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { Icon } from '@/components/icons/Icon';
import { ChoiceField } from '@/components/inputs/ChoiceField';
import { fixedList } from '@/components/lists/fixedList';
import { Text } from '@/components/Text';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { openAddress } from '@/platform/openAddress';

import { PictureBox } from '../shared/PictureBox';
import { addressesOf, type PosmCampaign } from './PosmScanRecord';

const dayOf = (time?: string | null) => dateText(time, 'DD/MM/YYYY') || '_';
const daysOf = (first?: string | null, last?: string | null) => `${dayOf(first)} ~ ${dayOf(last)}`;

/** The tab "Hình POSM": what is to hang at a place now, and the permits that it hangs there with. */
export function ImageslPOSMNewScreen({ campaign }: { campaign: PosmCampaign | null | undefined }) {
  /** The file of the chosen permit: by its address it is found again when the campaign changes. */
  const [file, setFile] = useState<string>();
  if (!campaign) return null;

  const { campaign_brands, pivot } = campaign;
  const permits = campaign_brands ?? [];
  const permit = permits.find(({ modified_pdf_file_url }) => modified_pdf_file_url === file);
  const isMissing = pivot?.posm_qr_status === 0;
  return (
    <ScrollBody>
      <PictureBox images={addressesOf(campaign.images_campaign)} emptyText="Campaign chưa có hình ảnh" />
      <Card>
        {pivot ? (
          <View style={styles.status}>
            <Icon
              materialIcon={isMissing ? 'close-circle-outline' : 'check-circle-outline'}
              size={25}
              color={isMissing ? Colors.red : Colors.green}
            />
            <Text face="demiBold" color={Colors.dark}>
              {isMissing ? 'Chưa dán POSM' : 'Đã dán POSM'}
            </Text>
          </View>
        ) : null}
        <TextValueSpaceBetween text="Chương trình" value={campaign.name} />
        <TextValueSpaceBetween
          text="Thời gian chương trình"
          value={daysOf(campaign.start_time, campaign.end_time)}
        />
      </Card>
      <ChoiceField
        title="Giấy phép QC"
        placeholder="Chọn file pdf"
        source={fixedList(permits, ({ modified_pdf_file_url }) => modified_pdf_file_url)}
        value={permit}
        labelOf={({ pdf_file_name }) => pdf_file_name}
        onChange={({ modified_pdf_file_url }) => setFile(modified_pdf_file_url)}
      />
      <Card>
        <TextValueSpaceBetween
          text="Hiệu lực giấy phép:"
          value={daysOf(permit?.product_start_time, permit?.product_end_time)}
        />
        <Button
          text="Tải về"
          disabled={!permit}
          onPress={() => permit && openAddress(permit.modified_pdf_file_url)}
        />
      </Card>
    </ScrollBody>
  );
}

const styles = StyleSheet.create({
  status: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
