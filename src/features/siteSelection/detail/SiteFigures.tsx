import { Card } from '@/components/Card';
import { Facts, type Fact } from '@/components/details/Facts';

import type { WholeSite } from '../siteById';

type Figures = Partial<Record<keyof WholeSite, string>>;

const transactions: Figures = {
  residential_existing: 'Residential Existing',
  morning_shift: 'Morning Shift',
  afternoon_shift: 'Afternoon Shift',
  transaction_3_month: 'Transaction 3rd Month',
  transaction_6_month: 'Transaction 6th Month',
  transaction_max: 'Transaction Max',
};

const baskets: Figures = {
  abv_area_3_month: 'ABV Area 3rd Month',
  abv_area_6_month: 'ABV Area 6th Month',
  abv_area_max: 'ABV Area Max',
  abv_store_3_month: 'ABV Store 3rd Month',
  abv_store_6_month: 'ABV Store 6th Month',
  abv_store_max: 'ABV Store Max',
};

const FigureCard = ({ data, figures }: { data: WholeSite; figures: Figures }) => (
  <Card>
    <Facts
      facts={Object.entries(figures).map(([field, title]) => [title, data[field as keyof WholeSite]] as Fact)}
    />
  </Card>
);

export const SiteTransactionDetailContainer = ({ data }: { data: WholeSite }) => (
  <FigureCard data={data} figures={transactions} />
);

export const SiteABVContainerDetail = ({ data }: { data: WholeSite }) => (
  <FigureCard data={data} figures={baskets} />
);
