import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { graphql } from 'relay-runtime';

import type { SiteGraphqlListAreaQuery } from '@/__generated__/SiteGraphqlListAreaQuery.graphql';
import type { SiteGraphqlSearchAreaQuery } from '@/__generated__/SiteGraphqlSearchAreaQuery.graphql';
import { Icon, type MaterialIconName } from '@/components/icons/Icon';
import { SearchFrame } from '@/components/lists/SearchFrame';
import { SearchRow } from '@/components/lists/SearchRow';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';
import { placeAt } from '@/data/calls/sendVietmapRequest';
import { runOperation } from '@/data/graphql/runOperation';
import { getLocation } from '@/data/location/getLocation';
import { ServiceError } from '@/data/ServiceError';
import { useBackPress } from '@/navigation/useBackPress';
import { useRoute } from '@/navigation/useRoute';
import { useSubmit } from '@/navigation/useSubmit';

import { listAreaQuery } from '../map/SiteAreaListScreen';
import { keepKeyword, recentKeywords } from './recentKeywords';

const searchAreaQuery = graphql`
  query SiteGraphqlSearchAreaQuery($name_like: String) {
    area(name_like: $name_like) {
      db_id
      type
      name
    }
  }
`;

export interface SearchSiteParams {
  /** Gets the text to search for, once the screen has gone back. */
  returnDataFromSearchSite: (text: string) => void;
}

const NOWHERE = 'Không xác định được vị trí của bạn ở tỉnh/thành phố nào';

async function findHere() {
  const place = await placeAt(await getLocation());
  if (!place?.region || !place.county) throw new ServiceError(NOWHERE);
  return { province: place.region, district: place.county };
}

async function findDistricts() {
  const { province } = await findHere();
  const { area: found } = await runOperation<SiteGraphqlSearchAreaQuery>(searchAreaQuery, {
    name_like: province,
  });
  if (!found?.[0]) throw new ServiceError(NOWHERE);
  const { area: districts } = await runOperation<SiteGraphqlListAreaQuery>(listAreaQuery, {
    type: 1,
    parent_id: found[0].db_id,
  });
  if (!districts?.length) throw new ServiceError('Không lấy được dữ liệu các quận/huyện');
  return districts.map(({ name }) => name);
}

/** Takes what premises are searched for: typed, searched for before, or near the phone. */
export function SearchSiteScreen() {
  const { params, goBack } = useRoute<'SearchSiteScreen'>();
  const [districts, setDistricts] = useState<readonly string[] | null>(null);
  const [keywords] = useState(recentKeywords);
  const submit = useSubmit();
  useBackPress(() => (districts ? setDistricts(null) : goBack()));

  const choose = (text: string) => {
    goBack();
    params.returnDataFromSearchSite(text);
  };

  const row = (icon: MaterialIconName, text: string, onPress: () => void, key: string = text) => (
    <SearchRow key={key} onPress={onPress}>
      <Icon materialIcon={icon} size={24} color={Colors.warm_grey} />
      <Text color={Colors.dark} numberOfLines={1} style={styles.text}>
        {text}
      </Text>
      <Icon materialIcon="chevron-right" size={24} color={Colors.warm_grey} />
    </SearchRow>
  );

  return (
    <SearchFrame
      autoFocus
      maxLength={50}
      delay={null}
      placeholder="Nhập địa chỉ, khu vực"
      value=""
      onSearch={(text) => {
        if (!text) return;
        keepKeyword(text);
        choose(text);
      }}
    >
      <ScrollView keyboardShouldPersistTaps="handled">
        {districts ? (
          districts.map((name) => row('magnify', name, () => choose(name)))
        ) : (
          <>
            {row(
              'send',
              'Tìm theo vị trí hiện tại',
              () => void submit({ send: findHere, onSent: ({ district }) => choose(district) }),
            )}
            {row(
              'magnify',
              'Tìm theo Quận/ huyện',
              () => void submit({ send: findDistricts, onSent: setDistricts }),
            )}
            {keywords.length > 0 ? (
              <Text face="medium" color={Colors.warm_grey} style={styles.caption}>
                Từ khóa cũ
              </Text>
            ) : null}
            {keywords.map((keyword, index) =>
              row('history', keyword, () => choose(keyword), `${index} ${keyword}`),
            )}
          </>
        )}
      </ScrollView>
    </SearchFrame>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1 },
  caption: { paddingHorizontal: pageInset, paddingTop: 16, paddingBottom: 6 },
});
