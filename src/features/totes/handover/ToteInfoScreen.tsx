import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { IconButton } from '@/components/buttons/IconButton';
import { Card } from '@/components/Card';
import { TextValueSpaceBetween } from '@/components/details/TextValueSpaceBetween';
import { BarFrame } from '@/components/frame/BarFrame';
import { FootBar } from '@/components/frame/FootBar';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { CheckBox } from '@/components/inputs/CheckBox';
import { InputTitle } from '@/components/inputs/InputTitle';
import { useOpenedStore } from '@/components/stores/useOpenedStore';
import { useRealStore } from '@/components/stores/useRealStore';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { MovedOnError } from '@/data/once/MovedOnError';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { NO_STORE } from '../shared/NO_STORE';
import { confirmReceived, requestReturn, type Handover } from './sendHandover';
import type { Tote } from './ToteInfoParams';

const words = {
  receipt: {
    question: 'Xác nhận nhận hàng !',
    sent: 'Xác nhận thành công',
    failed: 'Xác nhận thất bại',
  },
  return: {
    question: 'Xác nhận trả hàng !',
    sent: 'Gửi yêu cầu trả hàng thành công',
    failed: 'Gửi yêu cầu trả hàng thất bại',
  },
};

/** Totes that change hands between a store and a driver: brought by him, or given back to him. */
export function ToteInfoScreen() {
  const { params, goBack } = useRoute<'TOTE_INFO'>();
  const { data, notify_action_id = '', driverCode = '' } = params.data;
  const [summary, setSummary] = useState(data);
  const [isOver, setIsOver] = useState(false);
  const isReturn = data.type_view === 'scan_out';
  const text = words[isReturn ? 'return' : 'receipt'];
  const totes = summary.totes ?? [];
  const [plate, setPlate] = useState(driverCode);
  const [given, setGiven] = useState(totes);
  const holder = useOpenedStore();
  const receiver = useRealStore();
  const store = isReturn ? holder : receiver;
  const { ask, tell } = useOverlay();
  const submit = useSubmit();
  const dispatch = useAppDispatch();

  const isGiven = ({ tote_id }: Tote) => given.some((tote) => tote.tote_id === tote_id);
  // What was brought is received whole.
  const kept = isReturn ? totes.filter((tote) => !isGiven(tote)) : [];
  useConfirmLeave(!isOver && (plate !== driverCode || kept.length > 0));
  const count = (all: number | null | undefined, type?: string) =>
    (all ?? 0) - kept.filter((tote) => !type || tote.type === type).length;

  const toggle = (tote: Tote) =>
    setGiven(isGiven(tote) ? given.filter(({ tote_id }) => tote_id !== tote.tote_id) : [...given, tote]);

  /** Shows what is left to hand over, when others were faster. What was not given before isn't now. */
  function takeOver({ summary: now }: Handover) {
    if (!now) return setIsOver(true);
    setSummary(now);
    setGiven(given.filter(({ tote_id }) => now.totes?.some((tote) => tote.tote_id === tote_id)));
  }

  function send() {
    if (!store?.code) return tell(NO_STORE);
    if (!isReturn && summary.to_store && summary.to_store.id !== store.id)
      return tell({
        message: 'Đơn hàng này giao đến cửa hàng khác. Vui lòng cập nhật cửa hàng trước khi xác nhận.',
      });
    const { code } = store;
    void submit({
      send: () =>
        isReturn ? requestReturn(plate, code, given) : confirmReceived(notify_action_id, code, summary),
      onSent: () => tell({ message: text.sent, button: 'OK', onClose: goBack }),
      onFailed: (error) => error instanceof MovedOnError && takeOver(error.now as Handover),
      failure: { fallback: text.failed, button: 'OK' },
    });
  }

  return (
    <BarFrame
      title="Thông in đơn hàng"
      rightView={
        <IconButton
          materialIcon="format-list-bulleted"
          label="Danh sách theo loại thùng"
          color={Colors.white}
          onPress={() => dispatch(actions.navChangeScreen({ screenName: 'ToteViewList', data: totes }))}
        />
      }
    >
      <ScrollBody>
        {isReturn ? (
          <InputTitle
            title="Nhập biển số xe"
            value={plate}
            onChangeText={setPlate}
            inputProps={{
              placeholder: 'Nhập biển số xe tài xế',
              editable: !driverCode,
              autoCapitalize: 'characters',
              autoCorrect: false,
            }}
          />
        ) : null}
        <Card>
          <TextValueSpaceBetween text="Thùng nhỏ (S):" value={count(summary.type_s_quantity, 'S')} />
          <TextValueSpaceBetween text="Thùng lớn (L):" value={count(summary.type_l_quantity, 'L')} />
          <TextValueSpaceBetween text="Thùng giấy (C):" value={count(summary.type_c_quantity, 'Carton')} />
          <TextValueSpaceBetween
            text="Tổng:"
            value={count(summary.total_quantity)}
            containerStyle={styles.total}
          />
        </Card>
        {isReturn && totes.length > 0 ? (
          <Card>
            <View style={styles.row}>
              <Text face="demiBold" style={styles.id}>
                Tote ID
              </Text>
              <Text face="demiBold">Trạng Thái</Text>
            </View>
            {totes.map((tote) => (
              <View key={tote.tote_id} style={styles.row}>
                <View style={styles.id}>
                  <CheckBox
                    showsLabel
                    label={tote.tote_id}
                    value={isGiven(tote)}
                    onValueChange={() => toggle(tote)}
                  />
                </View>
                <Text color={Colors.warm_grey}>Đang giữ</Text>
              </View>
            ))}
          </Card>
        ) : null}
      </ScrollBody>
      <FootBar>
        <Button
          text="Xác nhận"
          disabled={isOver}
          onPress={() => ask({ message: text.question, onYes: send })}
        />
      </FootBar>
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  total: { borderBottomWidth: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  id: { flex: 1 },
});
