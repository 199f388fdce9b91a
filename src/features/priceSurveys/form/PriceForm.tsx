import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { ChoiceField } from '@/components/inputs/ChoiceField';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { InputTitle } from '@/components/inputs/InputTitle';
import { RadioField } from '@/components/inputs/RadioField';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { Title } from '@/components/Title';
import { STATUS_SET_PRICE } from '@/config/saleStatus';
import { Colors } from '@/config/theme/Colors';
import { useCallQuery } from '@/data/useCallQuery';
import { useConfirmLeave, useLeave } from '@/navigation/useConfirmLeave';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';
import type { CompetitorOption } from '@/store/surveys/productSurveySlice';

import { GetCompetitionApi } from '../productResearchApi';
import { SurveyPicture } from '../SurveyPicture';
import { checkDraft, type CheckedSurvey } from './checkDraft';
import { isOtherStore, type PriceDraft, type UnitPrice } from './PriceDraft';
import { UnitPriceLine } from './UnitPriceLine';

interface Props {
  product: { name?: string | null; sku?: string | null; image?: string | null };
  /** What the form starts from. */
  start: PriceDraft;
  /** False where a survey is edited that was sent before. */
  isNew: boolean;
  send: (survey: CheckedSurvey) => Promise<unknown>;
}

/** What a product costs at a competitor's shelf. */
export function PriceForm({ product, start, isNew, send }: Props) {
  const [draft, setDraft] = useState(start);
  const competitors = useCallQuery(GetCompetitionApi, {});
  const { goBack } = useRoute();
  const { ask } = useOverlay();
  const submit = useSubmit();
  const dispatch = useAppDispatch();
  useConfirmLeave(JSON.stringify(draft) !== JSON.stringify(start));
  const leave = useLeave();

  const change = (changes: Partial<PriceDraft>) => setDraft((last) => ({ ...last, ...changes }));
  const changeUnit = (place: number, changes: Partial<UnitPrice>) =>
    setDraft((last) => ({
      ...last,
      units: last.units.map((unit, index) => (index === place ? { ...unit, ...changes } : unit)),
    }));

  /** The next new survey starts at the same store. An address is kept only with the competitor that is there. */
  function chooseStore(competitor: CompetitorOption | null, address: string | null) {
    change({ competitor, address });
    dispatch(actions.setCompetitionSelectedSurvey({ competition: competitor }));
    dispatch(actions.setAddressSelectedSurvey({ address }));
  }

  const searchAddress = () =>
    dispatch(
      actions.navSearchAddressGoogleScreen({
        onSelectAddress: ({ address }) => chooseStore(draft.competitor, address),
      }),
    );

  function confirm() {
    Keyboard.dismiss();
    ask({
      message: `Bạn có chắc chắn hoàn thành khảo sát sản phẩm ${product.name ?? ''} `,
      no: 'Hủy',
      onYes: () =>
        void submit({
          send: async () => send(checkDraft(draft, isNew)),
          notice: isNew ? 'Đã lưu giá khảo sát' : 'Cập nhật thành công',
          failure: { button: 'Đồng ý' },
          onSent: goBack,
        }),
    });
  }

  return (
    <BarFrame title="Nhập Giá Sản Phẩm">
      <ScrollBody>
        <Card style={styles.card}>
          <View style={styles.product}>
            <SurveyPicture image={product.image} />
            <Title style={styles.name}>
              {product.name} - {product.sku}
            </Title>
          </View>
          {draft.units.map((unit, place) => (
            <UnitPriceLine key={place} value={unit} onChange={(changes) => changeUnit(place, changes)} />
          ))}
        </Card>
        <RadioField
          title="Tình trạng"
          choices={STATUS_SET_PRICE}
          value={draft.sale_status}
          onChange={(sale_status) => change({ sale_status })}
        />
        <ChoiceField
          title="Đối thủ"
          placeholder="Bấm chọn"
          question="Chọn đối thủ"
          searchHint="Nhập đối thủ"
          source={listOfQuery(competitors, competitors.data)}
          labelOf={({ name }) => name}
          value={draft.competitor}
          onChange={(competitor) => chooseStore(competitor, null)}
        />
        {isOtherStore(draft.competitor?.name) ? (
          <InputTitle
            title="Cửa hàng"
            value={draft.store_name}
            onChangeText={(store_name) => change({ store_name })}
            inputProps={{ placeholder: 'Cửa hàng' }}
          />
        ) : null}
        <InputDropDown
          title="Địa chỉ"
          placeholder="Nhập địa chỉ"
          materialIcon="chevron-right"
          value={draft.address}
          onPress={searchAddress}
        />
      </ScrollBody>
      <FootBar>
        <Button outlined text="Hủy" color={Colors.red} onPress={leave} />
        <Button text={isNew ? 'Xác nhận' : 'Cập nhật'} onPress={confirm} />
      </FootBar>
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 0, marginBottom: 10 },
  product: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
});
