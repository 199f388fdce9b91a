import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View, type ScrollView } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { IconButton } from '@/components/buttons/IconButton';
import { Card } from '@/components/Card';
import { TextValueSpaceBetween } from '@/components/details/TextValueSpaceBetween';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { FieldCard } from '@/components/inputs/FieldCard';
import { FieldTitle } from '@/components/inputs/FieldTitle';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { NoteField } from '@/components/inputs/NoteField';
import { PhotoStrip } from '@/components/media/PhotoStrip';
import { useFormStore } from '@/components/stores/useFormStore';
import { Colors } from '@/config/theme/Colors';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';
import { useWhenOnTop } from '@/navigation/useWhenOnTop';
import { systemAlert } from '@/platform/systemAlert';
import type { UploadFile } from '@/platform/UploadFile';
import { useAppDispatch } from '@/store/hooks';
import type { StoreRecord } from '@/store/user/Employee';
import type { Category } from '@/store/user/ticketFilter';

import type { MissingProduct } from '../products/MissingProduct';
import { MissingProductList } from '../products/MissingProductList';
import { PriorityChoice } from '../shared/PriorityChoice';
import { isTransferCode, withTransferCode } from '../shared/transferCode';
import type { TicketKind } from '../TicketKind';
import { namesTransfer } from './namesTransfer';
import { TransferCodeField } from './TransferCodeField';
import { usePriorities } from './usePriorities';
import { useTicketCreation } from './useTicketCreation';

/** What the service takes from those who could not choose. */
const NO_PRIORITY = -1;

interface Props {
  kind: TicketKind;
  /** The place of the advertising material that it is about, its store, and who looks after that. */
  posm?: { position: string; store?: StoreRecord | null; category: Category };
}

const refuse = (message: string) => void systemAlert('Thông báo', message);

/** Writes a new request. */
export function TicketForm({ kind, posm }: Props) {
  const { form, opens } = kind;
  const [photos, setPhotos] = useState<readonly UploadFile[]>([]);
  const [products, setProducts] = useState<readonly MissingProduct[]>([]);
  const [text, setText] = useState('');
  const [chosenPriority, setChosenPriority] = useState<number>();
  const [category, setCategory] = useState<Category | null>(posm?.category ?? null);
  const [transferCode, setTransferCode] = useState('');

  const { storeLine, isSearching, storeToSend } = useFormStore({
    isGiven: posm !== undefined,
    store: posm?.store,
  });
  const urgency = usePriorities(kind);
  const { goBack } = useRoute();
  const dispatch = useAppDispatch();
  const create = useTicketCreation(kind);
  const submit = useSubmit();
  const page = useRef<ScrollView>(null);
  const whenOnTop = useWhenOnTop();
  useConfirmLeave(
    photos.length > 0 ||
      products.length > 0 ||
      text !== '' ||
      transferCode !== '' ||
      chosenPriority !== undefined ||
      category !== (posm?.category ?? null),
  );

  const priority = chosenPriority ?? urgency.priorities[0]?.value ?? NO_PRIORITY;
  const hasTransfer = form.hasTransferCode && namesTransfer(category);

  function send() {
    Keyboard.dismiss();
    if (form.needsPhoto && photos.length === 0) return refuse('Vui lòng chọn ảnh');
    if (!(posm ? text.trim() : text)) return refuse('Vui lòng nhập mô tả');
    if (!category) return refuse(form.categoryMissing);
    const store = storeToSend();
    if (!store) return;
    if (hasTransfer && !isTransferCode(transferCode)) return refuse('Vui lòng nhập mã ITRF đầy đủ');

    const items = products.map(({ unit, description }) => ({ product_variant_id: unit.db_id, description }));
    const request = {
      priority,
      store: store.db_id,
      category: category.db_id,
      description: hasTransfer ? withTransferCode(transferCode, text) : text,
      ...(form.hasProducts && { items }),
      ...(posm && { posm_position: posm.position }),
    };
    return create({ request, photos });
  }

  const sending = {
    disabled: isSearching || urgency.isLoading,
    onPress: () => void submit({ send, notice: 'Tạo yêu cầu thành công', onSent: goBack }),
  };

  return (
    <BarFrame
      title={form.title}
      rightView={<IconButton materialIcon="send" size={24} color={Colors.white} {...sending} />}
    >
      <ScrollBody ref={page}>
        <View style={styles.photos}>
          <PhotoStrip
            photos={photos}
            onChange={setPhotos}
            within={500}
            libraryWithin={form.keepsLibrarySize ? Infinity : 500}
          />
        </View>
        {posm ? (
          <Card style={styles.posm}>
            <TextValueSpaceBetween text="Vị trí POSM" value={posm.position} />
          </Card>
        ) : null}
        {form.hasProducts ? <MissingProductList lines={products} onChange={setProducts} /> : null}
        <NoteField
          title="Nội dung yêu cầu"
          isForce
          placeholder="Nhập nội dung yêu cầu"
          value={text}
          onChangeText={setText}
        />
        <PriorityChoice source={urgency} value={priority} onChange={setChosenPriority} />
        <InputDropDown
          title={form.categoryTitle}
          isForce
          placeholder={form.categoryHint}
          value={category?.name}
          onPress={() => dispatch(opens.categories({ onSelected: setCategory }))}
        />
        {hasTransfer ? (
          <TransferCodeField
            value={transferCode}
            onChange={setTransferCode}
            onScanned={() => whenOnTop(() => page.current?.scrollToEnd())}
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

const styles = StyleSheet.create({
  photos: { marginBottom: 10 },
  posm: { marginTop: 0, marginBottom: 10, paddingVertical: 0 },
});
