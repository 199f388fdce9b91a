import { ScrollView, StyleSheet, View } from 'react-native';

import type { ProfileNewQuery$data } from '@/__generated__/ProfileNewQuery.graphql';
import { TextValueSpaceBetween } from '@/components/details/TextValueSpaceBetween';
import { ElevatedView } from '@/components/frame/ElevatedView';
import { Icon } from '@/components/icons/Icon';
import { AvatarFrame } from '@/components/media/AvatarFrame';
import { ColorCircleView } from '@/components/media/ColorCircleView';
import { Spinner } from '@/components/states/Spinner';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

type Profile = NonNullable<ProfileNewQuery$data['user']>;

interface Props {
  user: Profile;
  /** A new picture is on its way. */
  isSending: boolean;
  onChangeAvatar: () => void;
}

const day = (date: string | null | undefined) => dateText(date, 'DD-MM-YYYY');

const rowsOf = (user: Profile) => [
  { title: 'Ngày sinh', value: day(user.birthday) },
  { title: 'CMND', value: user.identity_card },
  { title: 'Ngày cấp cmnd', value: day(user.id_card_issuance_date) },
  { title: 'Nơi cấp cmnd', value: user.id_card_issuance_place },
  { title: 'ĐC thường trú', value: user.address, isLong: true },
  { title: 'ĐC tạm trú ', value: user.temp_address, isLong: true },
  { title: 'Dân tộc', value: user.ethnic },
  { title: 'Tình trạng hôn nhân', value: user.marital_status },
  { title: 'Ngày làm việc', value: day(user.start_date) },
  { title: 'Số điện thoại', value: user.phone },
  { title: 'Trình độ', value: user.education },
  { title: 'Chuyên môn', value: user.qualification },
  { title: 'Pharmacist license', value: user.pharmacist_license === 1 ? 'Có' : 'Không' },
  { title: 'Cửa hàng làm việc', value: user.work_place },
];

export function ProfileInfoView({ user, isSending, onChangeAvatar }: Props) {
  const isMan = user.gender === 'Male';
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <ElevatedView elevation={3} style={styles.card}>
        <Text color={Colors.white} style={styles.tab}>
          ID : {user.employee_id}
        </Text>
        <Text face="demiBold" size={FontSizes.h18} style={styles.centred}>
          {user.name}
        </Text>
        <View style={styles.position}>
          <Text style={styles.role}>{user.position}, </Text>
          <Icon
            materialIcon={isMan ? 'gender-male' : 'gender-female'}
            color={isMan ? Colors.primaryKeyColor : Colors.pink}
          />
        </View>
        <Text color={Colors.warm_grey} style={styles.centred}>
          {user.address}
        </Text>
      </ElevatedView>
      <View style={styles.avatar}>
        <AvatarFrame source={{ uri: user.avatar }} />
        <Touchable
          label="Đổi ảnh đại diện"
          disabled={isSending}
          onPress={onChangeAvatar}
          style={styles.camera}
        >
          <ColorCircleView size={28} color={Colors.greyBorder}>
            {isSending ? <Spinner size="small" /> : <Icon materialIcon="camera" size={16} />}
          </ColorCircleView>
        </Touchable>
      </View>
      <ElevatedView elevation={3} style={styles.rows}>
        {rowsOf(user).map(({ title, value, isLong }) => (
          <TextValueSpaceBetween
            key={title}
            text={title}
            value={value || 'Chưa cập nhật'}
            valueStyle={isLong && { fontSize: FontSizes.micro }}
          />
        ))}
      </ElevatedView>
    </ScrollView>
  );
}

const AVATAR = 76;

const styles = StyleSheet.create({
  page: { padding: 16, paddingTop: AVATAR / 2 + 8, gap: 16 },
  card: {
    padding: 16,
    paddingTop: AVATAR / 2 + 12,
    gap: 4,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  tab: {
    position: 'absolute',
    top: 12,
    left: 0,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderTopRightRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: Colors.blue,
    overflow: 'hidden',
  },
  centred: { textAlign: 'center' },
  position: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  role: { flexShrink: 1 },
  avatar: { position: 'absolute', top: 8, left: 0, right: 0, alignItems: 'center' },
  camera: {
    position: 'absolute',
    left: '50%',
    top: AVATAR / 2,
    marginLeft: 10,
    // Above the avatar's own: Android draws what is raised most last.
    elevation: 6,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  rows: { paddingHorizontal: 16, borderRadius: 10, backgroundColor: Colors.white },
});
