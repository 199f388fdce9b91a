import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { IconButton } from '@/components/buttons/IconButton';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { FieldCard } from '@/components/inputs/FieldCard';
import { FieldTitle } from '@/components/inputs/FieldTitle';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { InputTitle } from '@/components/inputs/InputTitle';
import { NoteField } from '@/components/inputs/NoteField';
import { PhotoStrip } from '@/components/media/PhotoStrip';
import { useFormStore } from '@/components/stores/useFormStore';
import { MAINTENANCE_PRIORITY } from '@/config/maintenanceStatus';
import { Colors } from '@/config/theme/Colors';
import { PriorityChoice } from '@/features/tickets/shared/PriorityChoice';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { systemAlert } from '@/platform/systemAlert';
import type { UploadFile } from '@/platform/UploadFile';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import type { TicketDepartment, TicketRequestType } from '../MaintenanceTicket';
import { asksFor, missingIn } from './missingIn';
import { EMPTY_LINE, ProductFields, productsIn, type ProductLine } from './ProductFields';
import { useMaintainCreation } from './useMaintainCreation';

export interface CreateMaintainParams {
  /** Shows the list behind as it is now. */
  onRefresh?: () => void;
}

interface Content {
  department: TicketDepartment | null;
  /** Null until something was typed. */
  orderNumber: string | null;
  lines: readonly ProductLine[];
  packerId: string | null;
  photos: readonly UploadFile[];
  text: string;
  priority: number | null;
}

const EMPTY: Content = {
  department: null,
  orderNumber: null,
  lines: [EMPTY_LINE],
  packerId: null,
  photos: [],
  text: '',
  priority: null,
};

/** Raises a ticket. Its type says what has to be told. */
export function CreateMaintainScreen() {
  const [type, setType] = useState<TicketRequestType | null>(null);
  const [content, setContent] = useState(EMPTY);
  const { department, orderNumber, lines, packerId, photos, text, priority } = content;
  const change = (part: Partial<Content>) => setContent((others) => ({ ...others, ...part }));

  const employeeId = useAppSelector(({ user }) => user.employee_id ?? '');
  const { storeLine, isSearching, storeToSend } = useFormStore();
  const { params, goBack } = useRoute<'CREATE_MAINTAIN_NEW_SCREEN'>();
  const create = useMaintainCreation(() => params.onRefresh?.());
  const dispatch = useAppDispatch();
  const submit = useSubmit();

  function takeType(chosen: TicketRequestType) {
    setType(chosen);
    // What was told to another department may not concern this one.
    if (chosen.category) setContent({ ...EMPTY, department: chosen.category });
  }

  function send() {
    Keyboard.dismiss();
    const about = {
      employee_id: packerId,
      order_number: orderNumber,
      products: productsIn(lines),
      description: text,
      priority_id: priority,
    };
    const missing = missingIn({ ...about, requestType: type, department, photos });
    if (missing) return void systemAlert('Thông báo', missing);
    const store = storeToSend();
    if (!store || !type || !department) return;
    return create({
      ticket: {
        ...about,
        user_id: employeeId,
        store_id: store.db_id,
        category_id: department.id,
        request_type_id: type.id,
      },
      photos: asksFor(type, 'image') ? photos : [],
    });
  }

  const sending = {
    disabled: isSearching,
    onPress: () => void submit({ send, notice: 'Bạn đã tạo ticket thành công!', onSent: goBack }),
  };

  return (
    <BarFrame
      title="Soạn yêu cầu Mới"
      rightView={<IconButton materialIcon="send" size={24} color={Colors.white} {...sending} />}
    >
      <ScrollBody>
        <InputDropDown
          title="Loại yêu cầu"
          isForce
          placeholder="Chọn loại yêu cầu"
          value={type?.name}
          onPress={() =>
            dispatch(
              actions.navChangeScreen({
                screenName: 'MAINTAIN_REQUEST_TYPE_LIST_SCREEN',
                onSelected: takeType,
              }),
            )
          }
        />
        <InputDropDown
          title="Bộ phận tiếp nhận"
          isForce
          placeholder="Chọn bộ phận"
          value={department?.name}
          disabled={Boolean(type?.category)}
          onPress={() =>
            dispatch(
              actions.navChangeScreen({
                screenName: 'STORE_MAINTAIN_LIST_CATEGORY_NEW_SCREEN',
                requestTypeSelected: type,
                onSelected: (chosen) => change({ department: chosen }),
              }),
            )
          }
        />
        {asksFor(type, 'order_number') ? (
          <InputTitle
            title="Thông tin đơn hàng"
            isForce
            value={orderNumber ?? ''}
            onChangeText={(typed) => change({ orderNumber: typed })}
            inputProps={{ placeholder: 'Nhập số đơn hàng' }}
          />
        ) : null}
        {asksFor(type, 'sku', 'quantity') ? (
          <ProductFields lines={lines} onChange={(changed) => change({ lines: changed })} />
        ) : null}
        {asksFor(type, 'employee_id') ? (
          <InputTitle
            title="Nhân viên đóng gói"
            isForce
            value={packerId ?? ''}
            onChangeText={(typed) => change({ packerId: typed })}
            inputProps={{ placeholder: 'Nhập mã nhân viên' }}
          />
        ) : null}
        {asksFor(type, 'image') ? (
          <View style={styles.photos}>
            <FieldTitle title="Hình ảnh" isForce />
            <PhotoStrip
              photos={photos}
              onChange={(alter) => setContent((held) => ({ ...held, photos: alter(held.photos) }))}
            />
          </View>
        ) : null}
        {asksFor(type, 'content') ? (
          <NoteField
            title="Nội dung yêu cầu"
            isForce
            placeholder="Nhập nội dung yêu cầu"
            value={text}
            onChangeText={(typed) => change({ text: typed })}
          />
        ) : null}
        {asksFor(type, 'priority') ? (
          <PriorityChoice
            source={{ priorities: MAINTENANCE_PRIORITY }}
            value={priority}
            onChange={(chosen) => change({ priority: chosen })}
          />
        ) : null}
        <FieldCard>
          <FieldTitle title="Vị trí" />
          {storeLine}
        </FieldCard>
        <Button text="Gửi Yêu cầu" {...sending} />
      </ScrollBody>
    </BarFrame>
  );
}

const styles = StyleSheet.create({ photos: { marginBottom: 10, gap: 6 } });
