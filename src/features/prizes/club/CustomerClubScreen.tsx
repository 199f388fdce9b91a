import { StyleSheet, View } from 'react-native';

import { ElevatedView } from '@/components/frame/ElevatedView';
import { Page } from '@/components/frame/Page';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners, pageInset } from '@/config/theme/Shapes';

import { ClubBar } from './ClubBar';
import { ClubCustomerCard } from './ClubCustomerCard';

/** A draft of the members' list: it shows samples, and nothing on it can be pressed yet. */
export const CustomerClubScreen = () => (
  <Page backgroundColor={Colors.f7f7f9}>
    <ClubBar title="Khách hàng" />
    <ElevatedView elevation={5} style={styles.search}>
      <Text size={FontSizes.medium} color={Colors.gray_150_154_167}>
        Tìm kiếm
      </Text>
      <Icon materialIcon="filter-variant" size={24} color={Colors.step_grey} />
    </ElevatedView>
    <ScrollBody contentContainerStyle={styles.list}>
      <ClubCustomerCard />
      <ClubCustomerCard />
      <ClubCustomerCard />
    </ScrollBody>
    <View style={styles.register}>
      <Text face="demiBold" size={FontSizes.medium} color={Colors.white}>
        Đăng ký mới
      </Text>
    </View>
  </Page>
);

const styles = StyleSheet.create({
  search: {
    minHeight: 50,
    margin: pageInset,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: Corners.control,
  },
  list: { paddingTop: 0 },
  register: {
    minHeight: 50,
    marginHorizontal: pageInset,
    marginVertical: 5,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.control,
    backgroundColor: Colors.primaryKeyColor,
  },
});
