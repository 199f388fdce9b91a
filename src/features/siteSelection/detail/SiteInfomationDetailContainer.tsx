import { StyleSheet } from 'react-native';

import { Card } from '@/components/Card';
import { Facts } from '@/components/details/Facts';
import { PhotoSlides } from '@/components/media/PhotoSlides';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { SiteAddress } from '../SiteAddress';
import type { WholeSite } from '../siteById';
import { metres } from '../metres';

export function SiteInfomationDetailContainer({ data: site }: { data: WholeSite }) {
  const dispatch = useAppDispatch();
  const { lat, lng, map_picture, location_pictures } = site;
  const seeMap = () =>
    dispatch(actions.navChangeScreen({ screenName: 'FIND_LOCATION_MAP_SCREEN', location: { lat, lng } }));

  return (
    <Card>
      <SiteAddress site={site} />
      <PhotoSlides images={[...(location_pictures ?? []), ...(map_picture ? [map_picture] : [])]} />
      <Facts
        facts={[
          ['Chiều dài', metres(site.length)],
          ['Chiều rộng', metres(site.width)],
          ['Diện tích', metres(site.rental_area)],
          ['ASM', site.asm?.name],
          ['Leader', site.leader?.name],
          ['Staff', site.staff?.name],
        ]}
      />
      {lat && lng ? (
        <Touchable onPress={seeMap} style={styles.map}>
          <Text face="medium" size={FontSizes.medium} color={Colors.blue}>
            {'See the map >'}
          </Text>
        </Touchable>
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({ map: { minHeight: 44, alignItems: 'center', justifyContent: 'center' } });
