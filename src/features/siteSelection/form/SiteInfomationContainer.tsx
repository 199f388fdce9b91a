import { StyleSheet, View } from 'react-native';

import { ScrollBody } from '@/components/frame/ScrollBody';
import { ChoiceField } from '@/components/inputs/ChoiceField';
import { MoneyField } from '@/components/inputs/MoneyField';
import { fixedList } from '@/components/lists/fixedList';
import { formatCurrency } from '@/components/utils/numbers';
import type { MovedOn } from '@/components/utils/useEdits';
import { INCLUDE_VAT, STORE_TYPE } from '@/config/siteOptions';
import { AddressFields } from '@/features/sites/shared/AddressFields';
import { AreaFields } from '@/features/sites/shared/AreaFields';
import { PremisesPhotos } from '@/features/sites/shared/PremisesPhotos';
import { SizeField } from '@/features/sites/shared/SizeField';

import { ClusterField } from './ClusterField';
import type { SiteForm } from './SiteForm';

export interface SectionProps {
  form: SiteForm;
  onChange: (change: Partial<SiteForm>) => void;
  movedOn: MovedOn<SiteForm>;
}

interface Props extends SectionProps {
  onOpenMap: () => void;
  /** The photos of a site that the service has stay as they are. */
  hasFixedPhotos: boolean;
}

const storeTypes = fixedList<string>(STORE_TYPE, (type) => type);
const payers = fixedList<string>(INCLUDE_VAT, (payer) => payer);
const sizes = { width: 'Chiều rộng(m)', length: 'Chiều dài(m)', rental_area: 'Diện tích(m2)' } as const;

/** Where a site is, how large it is, and what store it could become. */
export const SiteInfomationContainer = ({ form, onChange, movedOn, onOpenMap, hasFixedPhotos }: Props) => (
  <ScrollBody>
    <AreaFields isForce areas={form} onChange={onChange} movedOn={movedOn} />
    <AddressFields isForce address={form} onChange={onChange} movedOn={movedOn} onOpenMap={onOpenMap} />
    <View style={styles.line}>
      {(Object.keys(sizes) as (keyof typeof sizes)[]).map((field) => (
        <View key={field} style={styles.size}>
          <SizeField
            title={sizes[field]}
            value={form[field]}
            onChangeText={(typed) => onChange({ [field]: typed })}
            error={movedOn(field)}
          />
        </View>
      ))}
    </View>
    <MoneyField
      isForce
      title="Rental Price"
      value={form.rental_price}
      onChangeValue={(rental_price) => onChange({ rental_price })}
      error={movedOn('rental_price', formatCurrency)}
      inputProps={{ placeholder: '0' }}
    />
    <ChoiceField
      isForce
      title="Loại cửa hàng"
      placeholder="Vui lòng chọn"
      source={storeTypes}
      labelOf={String}
      value={form.store_type || null}
      onChange={(store_type) => onChange({ store_type })}
      error={movedOn('store_type')}
    />
    <ClusterField
      values={form.cluster_type}
      onChange={(cluster_type) => onChange({ cluster_type })}
      error={movedOn('cluster_type', (types) => types.join(', '))}
    />
    <ChoiceField
      isForce
      title="Include VAT"
      placeholder="Vui lòng chọn"
      source={payers}
      labelOf={String}
      value={form.include_vat || null}
      onChange={(include_vat) => onChange({ include_vat })}
      error={movedOn('include_vat')}
    />
    <PremisesPhotos
      photos={form.photos}
      onChange={hasFixedPhotos ? undefined : (photos) => onChange({ photos })}
    />
  </ScrollBody>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  size: { flexGrow: 1, flexBasis: 100 },
});
