import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { AvatarFrame } from '@/components/media/AvatarFrame';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';
import { Fonts, FontSizes } from '@/config/theme/Fonts';
import { useInsets } from '@/platform/useInsets';
import type { UserState } from '@/store/user/userSlice';

interface Props {
  data: Pick<UserState, 'employee_id' | 'name' | 'position' | 'email' | 'avatar'>;
  onPress: () => void;
}

export function DrawerUserHeader({ data, onPress }: Props) {
  const { top } = useInsets();
  return (
    <View style={[styles.band, { paddingTop: top + 16 }]}>
      <Text style={styles.small}>ID {data.employee_id}</Text>
      <Touchable label="Thông tin cá nhân" onPress={onPress} style={styles.person}>
        <AvatarFrame source={{ uri: data.avatar }} />
        <View style={styles.texts}>
          <Text style={styles.name}>{data.name}</Text>
          <Text style={styles.small}>{data.position}</Text>
        </View>
      </Touchable>
      <View style={styles.email}>
        <Icon materialIcon="email-outline" size={18} color={Colors.whiteColor} />
        <Text style={[styles.small, styles.address]}>{data.email}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingHorizontal: 20, paddingBottom: 16, gap: 12, backgroundColor: Colors.primaryKeyColor },
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: Colors.gray_txt_transparent_4,
  },
  texts: { flex: 1, gap: 4 },
  name: { fontFamily: Fonts.demiBold, fontSize: FontSizes.h18, color: Colors.whiteColor },
  small: { fontFamily: Fonts.regular, fontSize: FontSizes.small, color: Colors.whiteColor },
  email: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // Without a least width a long address breaks instead of running out of the drawer.
  address: { flex: 1, minWidth: 0 },
});
