import { ActionSheet } from '@/components/sheets/ActionSheet';

interface Props {
  visible?: boolean;
  onClose?: () => void;
  onPickWithCamera?: () => void;
  onPick?: () => void;
}

const nothing = () => {};

/** Asks where a photo is to come from, and only tells the answer: its owner does the rest. */
export const AvatarPickerSheet = ({
  visible = false,
  onClose = nothing,
  onPickWithCamera = nothing,
  onPick = nothing,
}: Props) => (
  <ActionSheet
    visible={visible}
    title="Tuỳ chọn"
    cancelText="Huỷ"
    closesBeside={false}
    onClose={onClose}
    actions={[
      { text: 'Chụp ảnh', onPress: onPickWithCamera },
      { text: 'Chọn ảnh từ thư viện', onPress: onPick },
    ]}
  />
);
