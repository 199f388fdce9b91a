import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { Touchable } from '@/components/Touchable';
import { formatCurrency } from '@/components/utils/numbers';
import { SITE_HOTLINE } from '@/config/settings';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { useCall } from '../shared/useCall';
import type { ReferralRoleInfo } from './referralApi';

/** What proposed premises may earn, and what there is to know before the next ones. */
export function ReferralHome({ info }: { info: ReferralRoleInfo }) {
  const dispatch = useAppDispatch();
  const call = useCall();
  const faq = info.faq ?? [];

  return (
    <ScrollBody contentContainerStyle={styles.page}>
      <View style={styles.reward}>
        <Text size={FontSizes.medium} color={Colors.white}>
          Tổng số tiền dự kiến bạn có:
        </Text>
        <Text face="bold" size={30} color={Colors.white}>
          {formatCurrency(info.bonus?.bonuses ?? 0)} đ
        </Text>
      </View>
      {faq.length > 0 ? (
        <Card style={styles.faq}>
          <View style={styles.heading}>
            <Icon materialIcon="frequently-asked-questions" size={26} color={Colors.primaryKeyColor} />
            <Title role="heading" size={FontSizes.h18}>
              FAQ
            </Title>
          </View>
          {faq.map((item, index) => (
            <Touchable
              key={index}
              style={styles.question}
              onPress={() => dispatch(actions.navFaqContactSite({ item, index }))}
            >
              <Text color={Colors.dark} style={styles.title}>
                {index + 1}. {item.title}
              </Text>
              <Icon materialIcon="chevron-right" size={22} color={Colors.warm_grey} />
            </Touchable>
          ))}
        </Card>
      ) : null}
      {SITE_HOTLINE ? (
        <Button
          outlined
          materialIcon="phone"
          text={`Hotline: ${SITE_HOTLINE}`}
          onPress={() => void call(SITE_HOTLINE)}
        />
      ) : null}
    </ScrollBody>
  );
}

const styles = StyleSheet.create({
  page: { gap: 10 },
  reward: { gap: 6, padding: 16, borderRadius: 10, backgroundColor: Colors.blueLight },
  faq: { gap: 0 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingBottom: 6 },
  question: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderTopWidth: 1,
    borderTopColor: Colors.greyBorder,
  },
  title: { flex: 1 },
});
