/*
 * Lists a campaign's places in the employee's current store, as rows of which one at a time is
 * unfolded. The screen takes the campaign from the params and the store id from the app state, and
 * shows a hint when there is no store. Positions loads the rows and remembers the open one;
 * ItemCampain only draws its row and reports taps.
 */
import { useState } from 'react';

import { Card } from '@/components/Card';
import { SectionHeader } from '@/components/details/SectionHeader';
import { TextValueSpaceBetween } from '@/components/details/TextValueSpaceBetween';
import { BarFrame } from '@/components/frame/BarFrame';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { PagedList } from '@/components/lists/PagedList';
import { EmptyView } from '@/components/states/EmptyView';
import { Touchable } from '@/components/Touchable';
import { useCallQuery } from '@/data/useCallQuery';
import { photoOf } from '@/features/posm/shared/photoOf';
import { PictureBox } from '@/features/posm/shared/PictureBox';
import { useRoute } from '@/navigation/useRoute';
import { useAppSelector } from '@/store/hooks';

import { PositionListApi, type PosmCampaignPosition } from '../reportApi';
import { StoreHeading } from '../StoreHeading';

export interface CampaignPositionsParams {
  /**
   * The id is enough to load the places, and the name serves only as the title.
   */
  item: { id: number; name?: string | null };
}

/** The store's places of one campaign. */
export function PosmCampainReportScreen() {
  const { id, name } = useRoute<'POSM_CAMPAIN_REPORT_SCREEN'>().params.item;
  const store_id = useAppSelector((state) => state.user.store?.db_id);
  return (
    <BarFrame title={name ?? ''}>
      <StoreHeading />
      {store_id === undefined ? (
        <EmptyView text="Vui lòng cập nhật cửa hàng" />
      ) : (
        <Positions store_id={store_id} campaign_id={id} />
      )}
    </BarFrame>
  );
}

/**
 * The props are exactly the argument of PositionListApi and are passed on whole, so an added prop
 * would become part of the question.
 */
function Positions(campaign: Parameters<typeof PositionListApi>[0]) {
  const query = useCallQuery(PositionListApi, campaign);
  // Holds the row object itself and is compared by identity, so after a load that brings new
  // objects no row counts as open.
  const [open, setOpen] = useState<PosmCampaignPosition | null>(null);
  return (
    <PagedList
      source={listOfQuery(query, query.data)}
      renderItem={(item) => (
        <ItemCampain
          item={item}
          isExpand={item === open}
          onPress={() => setOpen(item === open ? null : item)}
        />
      )}
    />
  );
}

interface ItemProps {
  item: PosmCampaignPosition;
  isExpand: boolean;
  onPress: () => void;
}

/**
 * The details are rendered only while the row is open. The English name goes first, and the
 * Vietnamese one stands in when that is empty or null.
 */
function ItemCampain({ item, isExpand, onPress }: ItemProps) {
  // Without a position photoOf is not called, and the picture box gets an empty list and shows its
  // text.
  const photo = item.position && photoOf(item.position);
  return (
    <Card>
      <Touchable accessibilityState={{ expanded: isExpand }} onPress={onPress}>
        <SectionHeader title={item.position_name ?? ''} isOpen={isExpand} />
      </Touchable>
      {isExpand ? (
        <>
          <PictureBox images={photo ? [photo] : []} emptyText="Chưa có hình ảnh" />
          <TextValueSpaceBetween text="Kênh" value={item.name_en || item.name_vi} />
          <TextValueSpaceBetween text="Dán POSM" value={item.posm_qr_status === 0 ? 'Chưa dán' : 'Đã dán'} />
          <TextValueSpaceBetween text="Kích thước" value={sizeText(item)} />
        </>
      ) : null}
    </Card>
  );
}

/**
 * A side that is missing or 0 prints as '_': width 60 without a height gives '60 x _ cm'.
 */
const sizeText = ({ position }: PosmCampaignPosition) =>
  `${position ? `${position.width || '_'} x ${position.height || '_'}` : ''} cm`;
