import { FeaturePicture } from '../pictures/FeaturePicture';
import { ChooserCard, ChooserTile } from './ChooserCard';

interface Props {
  onPressClose: () => void;
  onPressRegister: () => void;
  onPressApproval: () => void;
}

/** Those who learn and those who approve have tabs of their own. */
export const ModalSelectRegisterOrApprovalTraining = ({
  onPressClose,
  onPressRegister,
  onPressApproval,
}: Props) => (
  <ChooserCard title="Chọn vai trò đăng ký đào tạo" onPressClose={onPressClose}>
    <ChooserTile
      picture={<FeaturePicture icon="user" size={40} />}
      label={'Tôi là người \nđăng ký'}
      onPress={onPressRegister}
    />
    <ChooserTile
      picture={<FeaturePicture icon="mulitie_users" size={40} />}
      label={'Tôi là người \nduyệt đăng ký'}
      onPress={onPressApproval}
    />
  </ChooserCard>
);
