/*
 * Draws the editable part of a delivery order from a form state owned by the caller. The order
 * type decides whether the transfer or the customer fields appear, while the schedule, store and
 * note fields serve both. Edits go back through the change functions of `state`, and nothing is
 * kept here. Scanning a code and choosing a store open another screen, which receives a callback
 * as a route parameter and delivers its result through it. Error texts come from `state.movedOn`,
 * and while that is unset no field is given one.
 */
import { CollapsibleSection } from '@/components/details/CollapsibleSection';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { InputTitle } from '@/components/inputs/InputTitle';
import { PhoneField } from '@/components/inputs/PhoneField';
import { NoteField } from '@/components/inputs/NoteField';
import { RadioField } from '@/components/inputs/RadioField';
import { ScannedCodeField } from '@/components/media/ScannedCodeField';
import { deliveryTypes } from '@/config/deliveryStatus';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { storeOf } from './DeliveryForm';
import type { DeliveryFormState } from './useDeliveryForm';
import { WindowFields } from './WindowFields';

interface Props {
  state: DeliveryFormState;
}

/**
 * Typing only passes the text to `typeTransferCode`; a scan or a submit from the keyboard runs
 * `findTransfer`. The two places are read-only and stay hidden while `fromStore` is empty, so they
 * appear once a lookup has filled it.
 */
function TransferFields({ state }: Props) {
  const { code, fromStore, toStore } = state.form.transfer;
  // On a scanner device the code field takes the focus at once, so the code can be entered without
  // a tap.
  const isHandset = useAppSelector(({ app }) => app.isDeviceScaner);
  const openScanner = useScanner();
  return (
    <>
      <ScannedCodeField
        title="Mã TF"
        isForce
        value={code}
        error={state.movedOn?.transfer('code')}
        onChange={state.typeTransferCode}
        onScan={state.findTransfer}
        onSubmit={state.findTransfer}
        openScanner={openScanner}
        inputProps={{
          placeholder: 'Nhập hoặc quét mã TF',
          autoFocus: isHandset,
          returnKeyType: 'search',
        }}
      />
      {fromStore ? (
        <>
          <InputDropDown disabled title="Chuyển từ" value={fromStore} />
          <InputDropDown disabled title="Đến" value={toStore} />
        </>
      ) : null}
    </>
  );
}

function CustomerFields({ state }: Props) {
  const { code, name, phone, address } = state.form.customer;
  // `change` stands for `changeCustomer` here, not for the `state.change` that `DeliveryFields`
  // uses for type and store. Each field hands over just its own key.
  const { changeCustomer: change, movedOn } = state;
  const openScanner = useScanner();
  return (
    <>
      <ScannedCodeField
        title="Mã đơn hàng"
        isForce
        value={code}
        error={movedOn?.customer('code')}
        onChange={(next) => change({ code: next })}
        openScanner={openScanner}
        inputProps={{ placeholder: 'Nhập hoặc quét mã trên bill' }}
      />
      <InputTitle
        title="Tên khách hàng"
        isForce
        value={name}
        error={movedOn?.customer('name')}
        onChangeText={(next) => change({ name: next })}
      />
      <PhoneField
        title="Số điện thoại"
        isForce
        value={phone}
        error={movedOn?.customer('phone')}
        onChangeText={(next) => change({ phone: next })}
      />
      <InputTitle
        title="Địa chỉ giao hàng"
        isForce
        value={address}
        error={movedOn?.customer('address')}
        onChangeText={(next) => change({ address: next })}
      />
    </>
  );
}

/**
 * Returns an opener that takes the scan callback, so each code field decides what a scanned code
 * does. The callback travels in the navigation action, and `void` drops what the dispatch returns.
 */
function useScanner() {
  const dispatch = useAppDispatch();
  return (onScanSuccess: (code: string) => void) =>
    void dispatch(actions.navChangeScreen({ screenName: 'FT_SCAN_SCREEN', onScanSuccess }));
}

/** All that can be said of an order before it is on the road. */
export function DeliveryFields({ state }: Props) {
  // The radio field works with positions in `deliveryTypes`, not with the type values: `findIndex`
  // turns the form's type into a position, and `onChange` turns the position back. Choices and
  // lookups must therefore use the same array in the same order. Type and store are not plain
  // text, so their error calls also pass a function that gives the words for a value.
  const { form, change, changeTransfer, changeCustomer, movedOn } = state;
  const dispatch = useAppDispatch();
  // Also picks whose note is shown and edited. Each kind has its own, so switching the type shows
  // the other note and leaves the first one untouched.
  const isTransfer = form.type === 'TF';
  return (
    <>
      <CollapsibleSection title="Loại đơn">
        <RadioField
          choices={deliveryTypes.map(({ name }, value) => ({ value, label: name }))}
          value={deliveryTypes.findIndex(({ value }) => value === form.type)}
          onChange={(index) => change({ type: deliveryTypes[index]!.value })}
          error={movedOn?.order('type', (type) => deliveryTypes.find(({ value }) => value === type)!.name)}
        />
      </CollapsibleSection>
      <CollapsibleSection title="Thông tin đơn hàng">
        {isTransfer ? <TransferFields state={state} /> : <CustomerFields state={state} />}
        <WindowFields state={state} />
        <InputDropDown
          title="Cửa hàng"
          isForce
          placeholder="Chọn cửa hàng"
          value={form.store?.address}
          error={movedOn?.order('store', ({ address }) => address)}
          onPress={() =>
            dispatch(
              actions.navChangeScreen({
                screenName: 'SEARCH_STORE_DELIVERY_SCREEN',
                // The picked record is converted before it enters the form, which holds the shape
                // made by `storeOf` and shows its `address`.
                onSelectStore: (store) => change({ store: storeOf(store) }),
              }),
            )
          }
        />
        <NoteField
          title="Ghi chú"
          lines={2}
          value={(isTransfer ? form.transfer : form.customer).note}
          error={isTransfer ? movedOn?.transfer('note') : movedOn?.customer('note')}
          onChangeText={(note) => (isTransfer ? changeTransfer({ note }) : changeCustomer({ note }))}
        />
      </CollapsibleSection>
    </>
  );
}
