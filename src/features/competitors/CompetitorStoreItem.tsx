/*
 * Shows one competitor's store as a card with its photos and details.
 */
import { Card } from '@/components/Card';
import { TextValueSpaceBetween } from '@/components/details/TextValueSpaceBetween';
import { PhotoSlides } from '@/components/media/PhotoSlides';

import type { CompetitorStore } from './competitorStoreQuery';

/**
 * Empty entries are taken out of the images first. Address and opening day have no row when empty,
 * while the competitor's row stays even without a name.
 */
export const CompetitorStoreItem = ({ data }: { data: CompetitorStore }) => (
  <Card>
    <PhotoSlides images={data.images?.filter(Boolean)} />
    <TextValueSpaceBetween text="Tên đối thủ" value={data.competitor?.name} />
    {data.address ? <TextValueSpaceBetween text="Địa chỉ của hàng" value={data.address} /> : null}
    {data.opened_at ? <TextValueSpaceBetween text="Ngày khai trương" value={data.opened_at} /> : null}
  </Card>
);
