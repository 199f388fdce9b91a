import { ScrollBody } from '@/components/frame/ScrollBody';
import { InputTitle } from '@/components/inputs/InputTitle';

/** Figures that the service works out: the form only shows that they will come. */
const LaterFigures = ({ titles }: { titles: readonly string[] }) => (
  <ScrollBody>
    {titles.map((title) => (
      <InputTitle
        key={title}
        title={title}
        value=""
        inputProps={{ editable: false, placeholder: 'Vui lòng nhập' }}
      />
    ))}
  </ScrollBody>
);

export const SiteTransactionContainer = () => (
  <LaterFigures
    titles={[
      'Residential Existing',
      'Morning Shift',
      'Afternoon Shift',
      'Transaction 3rd Month',
      'Transaction 6rd Month',
      'Transaction Max',
      'Max Transaction',
    ]}
  />
);

export const SiteABVContainer = () => (
  <LaterFigures
    titles={[
      'ABV Area 3rd Month',
      'ABV Area 6th Month',
      'ABV Area Max',
      'ABV Store 3th Month',
      'ABV Store 6th Month',
      'ABV Store Max',
    ]}
  />
);
