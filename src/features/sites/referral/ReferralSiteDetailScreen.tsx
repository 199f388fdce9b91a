import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { IconButton } from '@/components/buttons/IconButton';
import { Card } from '@/components/Card';
import { IconText } from '@/components/details/IconText';
import { StatusChip } from '@/components/details/StatusChip';
import { TextValueSpaceBetween } from '@/components/details/TextValueSpaceBetween';
import { BarButton } from '@/components/frame/BarButton';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { Text } from '@/components/Text';
import { formatNumber } from '@/components/utils/numbers';
import { referralStatusOf, siteRoles } from '@/config/referralStatus';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { useNews } from '@/data/once/newsOf';
import { useOverlay } from '@/navigation/useOverlay';
import { useReturn } from '@/navigation/useReturn';
import { useRoute } from '@/navigation/useRoute';
import type { MapPosition } from '@/platform/MapView.types';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { findReferralNow } from './changeReferral';
import { referralNews } from './referralNews';
import { inMillions } from '../shared/inMillions';
import { useCall } from '../shared/useCall';
import { formOf, isFilled } from './ReferralForm';
import { positionOf, type ReferralSite } from './ReferralSite';
import { SitePhotoSlider } from './SitePhotoSlider';

export interface ReferralDetailParams {
  currentSite: ReferralSite;
  /** Its place in the list below. */
  index?: number;
  roleSS?: string | null;
  /** Gets a new position as soon as it was saved. */
  returnDataFromDetailSite?: (change: { index?: number; newCoordinate: MapPosition }) => void;
  /** Called after an edit, once this screen has closed. */
  returnDataFromDetailSiteTemp?: () => void;
}

/** Proposed premises, with everybody who can be called about them. */
export function ReferralSiteDetailScreen() {
  const { params, goBack } = useRoute<'ReferralSiteDetailScreen'>();
  const { index, roleSS, returnDataFromDetailSite, returnDataFromDetailSiteTemp } = params;
  const [site, setSite] = useState(params.currentSite);
  useNews(referralNews, (changed) => changed?.id === site.id && setSite(changed));
  useReturn(() => void findReferralNow(site).then(referralNews.tell, () => {}));
  const dispatch = useAppDispatch();
  const { ask } = useOverlay();
  const status = referralStatusOf(site.status);
  const isStaff = roleSS === siteRoles.STAFF;
  const isManager = roleSS === siteRoles.MANAGER;

  const edit = () =>
    dispatch(
      actions.navCreateSite({
        isEditting: true,
        currentSite: site,
        returnDataFromCreateSite: () => {
          goBack();
          returnDataFromDetailSiteTemp?.();
        },
      }),
    );

  const openMap = () =>
    dispatch(
      actions.navEditPositionSite({
        currentSite: site,
        coordinate: positionOf(site),
        returnDataFromEditPosition: (newCoordinate) => {
          setSite((held) => ({ ...held, lat: newCoordinate.latitude, lng: newCoordinate.longitude }));
          returnDataFromDetailSite?.({ index, newCoordinate });
        },
      }),
    );
  /** An update carries the whole record, and the service takes none that lacks something. */
  const move = () =>
    isFilled(formOf(site))
      ? openMap()
      : ask({
          message: 'Mặt bằng này còn thiếu thông tin. Vui lòng bổ sung rồi chọn vị trí ngay trong biểu mẫu.',
          yes: 'Bổ sung',
          no: 'Đóng',
          onYes: edit,
        });

  return (
    <BarFrame title={`#${site.id}`} rightView={isStaff ? <BarButton text="Sửa" onPress={edit} /> : null}>
      <ScrollBody contentContainerStyle={styles.page}>
        <SitePhotoSlider images={site.location_pictures ?? []} />
        <Section title="Thông tin mặt bằng">
          <StatusChip text={status.vi} color={status.color} />
          {isManager && site.site ? (
            <>
              <IconText materialIcon="store" text={site.site.store_type} />
              <IconText materialIcon="poll" text={`${site.site.ratings?.score ?? 0}/100`} />
            </>
          ) : null}
          <IconText materialIcon="map-marker" color={Colors.dark} text={site.address} />
          <IconText materialIcon="floor-plan" text={`${formatNumber(site.rental_area ?? 0)} m²`} />
          <IconText materialIcon="cash" text={`${inMillions(site.rental_price)} tr/tháng`} />
          <TextValueSpaceBetween text="Chiều ngang" value={`${formatNumber(site.width ?? 0)} m`} />
          <TextValueSpaceBetween text="Chiều dài" value={`${formatNumber(site.length ?? 0)} m`} />
          <TextValueSpaceBetween text="Số mặt tiền" value={site.facade_number} />
          {isStaff ? (
            <Button
              outlined
              materialIcon="map-marker"
              text={positionOf(site) ? 'Sửa vị trí trên bản đồ' : 'Chọn vị trí trên bản đồ'}
              onPress={move}
            />
          ) : null}
        </Section>
        <Person
          title="Thông tin chủ nhà"
          labels={{ name: 'Owner Name', phone: 'Phone Numbers' }}
          name={site.owner_name}
          phone={site.owner_phone}
        />
        {isManager && site.staff ? (
          <Person title="Nhân viên giới thiệu" {...site.staff} id={site.staff.member_id} />
        ) : null}
        {isManager && site.site?.staff ? (
          <Person title="Nhân viên phụ trách" {...site.site.staff} id={site.site.staff.member_id} />
        ) : null}
      </ScrollBody>
    </BarFrame>
  );
}

const Section = ({ title, children }: { title: string; children: React.ReactNode }) => (
  <Card>
    <Text role="heading" face="demiBold" size={FontSizes.medium} color={Colors.blue}>
      {title}
    </Text>
    {children}
  </Card>
);

interface PersonProps {
  title: string;
  labels?: { name: string; phone: string };
  name?: string | null;
  id?: string | null;
  phone?: string | null;
}

function Person({ title, labels = { name: 'Name', phone: 'Phone' }, name, id, phone }: PersonProps) {
  const call = useCall();
  const { fontScale } = useWindowDimensions();
  return (
    <Section title={title}>
      <View style={styles.person}>
        <View style={[styles.facts, { flexBasis: 175 * fontScale }]}>
          <TextValueSpaceBetween text={labels.name} value={name || 'Không có thông tin tên'} />
          {id ? <TextValueSpaceBetween text="ID" value={id} /> : null}
          <TextValueSpaceBetween text={labels.phone} value={phone || 'Không có số điện thoại'} />
        </View>
        <IconButton
          materialIcon="phone"
          size={22}
          color={Colors.blue}
          label={`Gọi ${name || 'chủ nhà'}`}
          onPress={() => void call(phone)}
          style={styles.call}
        />
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 0, paddingBottom: 30 },
  // On the smallest phone, a number leaves no room beside it.
  person: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 12,
  },
  facts: { flexGrow: 1, gap: 6 },
  call: { borderWidth: 1, borderColor: Colors.blue, borderRadius: 22, paddingHorizontal: 0 },
});
