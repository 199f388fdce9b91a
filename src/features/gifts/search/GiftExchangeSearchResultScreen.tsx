import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import type { GiftExchangeSearchResultScreenQuery } from '@/__generated__/GiftExchangeSearchResultScreenQuery.graphql';
import { Card } from '@/components/Card';
import { RecordView } from '@/components/details/RecordView';
import { BarFrame } from '@/components/frame/BarFrame';
import { readPhone } from '@/components/inputs/readPhone';
import { SearchBar } from '@/components/inputs/SearchBar';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { GiftCustomerInfo } from '../GiftCustomerInfo';
import { CustomerNotFoundView } from './CustomerNotFoundView';
import { customerByPhoneQuery } from './findCustomer';

export interface CustomerSearchParams {
  /** The customer that was found here got a gift. */
  onExchanged?: () => void;
}

/** Finds a customer by phone number. */
export function GiftExchangeSearchResultScreen() {
  const { params } = useRoute<'GiftExchangeSearchResultScreen'>();
  const [text, setText] = useState('');
  /** The number that was searched for; none once the text has changed. */
  const [phone, setPhone] = useState<string | null>(null);
  const found = useGraphQuery<GiftExchangeSearchResultScreenQuery>(
    customerByPhoneQuery,
    { phone: phone ?? '' },
    { force: true, skip: phone === null },
  );
  const dispatch = useAppDispatch();

  function search(typed: string) {
    Keyboard.dismiss();
    setPhone(readPhone(typed));
    found.reload();
  }

  return (
    <BarFrame title="Tìm kiếm">
      <View style={styles.search}>
        <SearchBar
          autoFocus
          showBtnSearch
          value={text}
          placeholder="Nhập số điện thoại khách hàng…"
          keyboardType="phone-pad"
          returnKeyType="search"
          onChangeText={(typed) => {
            setText(readPhone(typed));
            setPhone(null);
          }}
          onSubmitEditing={search}
        />
      </View>
      {phone === null ? null : (
        <RecordView
          query={found}
          record={found.data?.marketingCustomerStamp}
          empty={<CustomerNotFoundView phone={phone} onSynced={found.reload} />}
        >
          {(customer) => (
            <Card
              onPress={() =>
                dispatch(
                  actions.navGiftExchangeDetailScreen({
                    marketingCustomerStamp: customer,
                    onRefreshSearch: () => {
                      found.reload();
                      params.onExchanged?.();
                    },
                  }),
                )
              }
            >
              <Text face="demiBold" color={Colors.primaryKeyColor}>
                Khách hàng
              </Text>
              {customer.user ? <GiftCustomerInfo user={customer.user} idName="Corvenix ID" /> : null}
            </Card>
          )}
        </RecordView>
      )}
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  search: { flexDirection: 'row', paddingHorizontal: pageInset, paddingVertical: 10 },
});
