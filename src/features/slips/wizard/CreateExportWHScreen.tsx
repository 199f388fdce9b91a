import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { StepIndicator } from '@/components/details/StepIndicator';
import { FootBar } from '@/components/frame/FootBar';
import { HeaderBar } from '@/components/frame/HeaderBar';
import { Page } from '@/components/frame/Page';
import { useOpenedStore } from '@/components/stores/useOpenedStore';
import { useEdits } from '@/components/utils/useEdits';
import { Colors } from '@/config/theme/Colors';
import { MovedOnError } from '@/data/once/MovedOnError';
import { useConfirmLeave, useLeave } from '@/navigation/useConfirmLeave';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { useAppSelector } from '@/store/hooks';

import type { Driver } from '../drivers/useDriverSearch';
import { holds } from '../shared/contentsOf';
import { mayEdit, type Slip } from '../shared/slipQueries';
import { ChooseDriverScreen } from './ChooseDriverScreen';
import { ChooseStoreScreen } from './ChooseStoreScreen';
import { ConfirmExportScreen } from './ConfirmExportScreen';
import { destinationsOf, detailsOf, type Destination } from './Destination';
import { editSlip } from './editSlip';
import { useCreateSlip, type CreatedSlip } from './useCreateSlip';

export interface SlipFormParams {
  /** The slip to change; without one, a new slip is written. */
  warehouseReceiveTransferTracking?: Slip;
  onCreateSuccess?: (slip: CreatedSlip) => void;
}

interface SlipForm {
  driver: Driver | null;
  choseStores: readonly Destination[];
}

const steps = ['Chọn tài xế', 'Chọn cửa hàng', 'Xác nhận'];
const REVIEW = 2;
/** The second tap of two on "Tiếp tục" must not send what nobody has looked at. */
const UNREAD = 500;

/** Writes a dispatch slip, or changes one, in three steps. */
export function CreateExportWHScreen() {
  const { params, goBack } = useRoute<'CreateExportWHScreen'>();
  const { warehouseReceiveTransferTracking: slip, onCreateSuccess } = params;
  const storeOfSlip = useOpenedStore();
  const storeNow = useAppSelector(({ user }) => user.store);
  const store = slip ? storeOfSlip : storeNow;
  const [step, setStep] = useState({ position: 0, since: 0 });
  /** What the employee knows of the slip: more, once a colleague's change was shown. */
  const [seen, setSeen] = useState(slip);
  const { form, edit } = useEdits<SlipForm>({
    driver: seen?.shipper ?? null,
    choseStores: seen ? destinationsOf(seen) : [],
  });
  const { driver, choseStores } = form;
  const create = useCreateSlip(store?.db_id);
  const submit = useSubmit();
  const { tell } = useOverlay();

  // Written inside the markup, it would be another function with every digit, and all destinations would be drawn anew.
  const changeStores = (change: (stores: readonly Destination[]) => readonly Destination[]) =>
    edit((last) => ({ choseStores: change(last.choseStores) }));

  const details = detailsOf(choseStores);
  const contents = { shipper_id: driver?.db_id ?? null, details };
  useConfirmLeave(seen ? !holds(seen, contents) : driver !== null || choseStores.length > 0);
  const leave = useLeave();
  const moveTo = (position: number) => setStep({ position, since: Date.now() });

  function send() {
    if (!store) return void tell({ message: 'Bạn chưa cập nhật cửa hàng' });
    if (details.length === 0) return void tell({ message: 'Bạn chưa chọn cửa hàng' });
    return seen ? editSlip(store.db_id, seen, contents) : create(contents);
  }

  const confirm = () =>
    submit({
      send,
      notice: slip ? `Đã sửa phiếu ${slip.code}` : 'Đã tạo phiếu xuất hàng',
      onSent: (sent) => {
        if (!slip) onCreateSuccess?.(sent);
        goBack();
      },
      onFailed: (error) => {
        if (error instanceof MovedOnError) setSeen(error.now as Slip);
      },
      failure: { fallback: 'App đang có lỗi, bạn vui lòng thử lại lần sau' },
    });

  function goOn() {
    if (step.position < REVIEW) moveTo(step.position + 1);
    else if (Date.now() - step.since >= UNREAD) void confirm();
  }

  return (
    <Page backgroundColor={Colors.pale_grey}>
      <HeaderBar
        backgroundColor={Colors.white}
        elevation={3}
        body={
          <StepIndicator
            steps={steps}
            current={step.position}
            skipped={[...(driver ? [] : [0]), ...(details.length > 0 ? [] : [1])]}
          />
        }
      />
      <View style={styles.step}>
        {step.position === 0 ? (
          <ChooseDriverScreen driver={driver} onSelectDriver={(chosen) => edit({ driver: chosen })} />
        ) : null}
        {step.position === 1 ? (
          <ChooseStoreScreen choseStores={choseStores} onChooseStore={changeStores} />
        ) : null}
        {step.position === REVIEW ? (
          <ConfirmExportScreen
            driver={driver}
            choseStores={choseStores}
            time={step.since}
            moved={seen === slip ? undefined : seen}
          />
        ) : null}
      </View>
      <FootBar>
        <Button
          outlined
          text={step.position === 0 ? 'Huỷ' : 'Quay lại'}
          onPress={step.position === 0 ? leave : () => moveTo(step.position - 1)}
        />
        <Button
          text="Tiếp tục"
          disabled={step.position === REVIEW && seen !== undefined && !mayEdit(seen)}
          onPress={goOn}
        />
      </FootBar>
    </Page>
  );
}

const styles = StyleSheet.create({ step: { flex: 1 } });
