import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { SearchBar } from '@/components/inputs/SearchBar';
import { SearchRow } from '@/components/lists/SearchRow';
import { EmptyView } from '@/components/states/EmptyView';
import { Text } from '@/components/Text';
import { FontSizes } from '@/config/theme/Fonts';
import { pageInset } from '@/config/theme/Shapes';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { SurveyAddress } from '@/store/surveys/productSurveySlice';

export interface AddressSearchParams {
  /** Gets the address. The screen has gone back by then. */
  onSelectAddress: (address: SurveyAddress) => void;
}

const SHOWN = 5;

/** Finds a competitor's store among those whose addresses were typed on this phone, or takes a new one. */
export function SearchAddressGooogleScreen() {
  const { params, goBack } = useRoute<'SearchAddressGooogleScreen'>();
  const known = useAppSelector((state) => state.productSurvey.addressNews);
  const [text, setText] = useState('');
  const { ask, tell } = useOverlay();
  const dispatch = useAppDispatch();

  const found = text ? known.filter(({ address }) => address.includes(text)).slice(0, SHOWN) : [];

  function choose(address: SurveyAddress) {
    goBack();
    params.onSelectAddress(address);
  }

  function create(typed: string) {
    if (!typed.trim()) {
      tell({ message: 'Bạn chưa nhập địa chỉ' });
      return;
    }
    ask({
      message: `Bạn có chắc bạn muốn tạo một địa chỉ mới: ${typed} `,
      no: 'Hủy',
      onYes() {
        const address = { db_id: null, address: typed };
        dispatch(actions.addNewAddressSurvey({ address }));
        choose(address);
      },
    });
  }

  return (
    <BarFrame title="Địa chỉ">
      <View style={styles.search}>
        <SearchBar
          autoFocus
          placeholder="Nhập địa chỉ cần tìm"
          returnKeyType="done"
          value={text}
          onChangeText={setText}
          onSubmitEditing={create}
        />
      </View>
      <ScrollBody contentContainerStyle={styles.results}>
        {found.map((address, index) => (
          <SearchRow key={index} onPress={() => choose(address)}>
            <Text size={FontSizes.medium}>{address.address}</Text>
          </SearchRow>
        ))}
        {text.trim() ? (
          <Button outlined text="Tạo địa chỉ mới" style={styles.create} onPress={() => create(text)} />
        ) : (
          <EmptyView
            icon="map-marker-outline"
            text="Nhập số nhà và tên đường của cửa hàng bạn đang khảo sát"
          />
        )}
      </ScrollBody>
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  search: { flexDirection: 'row', paddingHorizontal: pageInset, paddingVertical: 10 },
  results: { flexGrow: 1, padding: 0 },
  create: { marginHorizontal: pageInset },
});
