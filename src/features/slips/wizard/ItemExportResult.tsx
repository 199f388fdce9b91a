import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Card } from '@/components/Card';
import { IconText } from '@/components/details/IconText';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { joinKnown } from '@/components/utils/joinKnown';

import type { Driver } from '../drivers/useDriverSearch';
import { formatStoreName, getStoresDifferentFrom } from '../shared/formatStoreName';
import { units, type Destination } from './Destination';

interface Props {
  title?: string | null;
  driver?: Driver | null;
  choseStores: readonly Destination[];
  color: string;
  children?: ReactNode;
}

/** All that a slip says: who drives, and what goes where. */
export const ItemExportResult = ({ title, driver, choseStores, color, children }: Props) => (
  <Card style={[styles.card, { borderLeftColor: color }]}>
    <Title>{title}</Title>
    <IconText
      materialIcon="truck-outline"
      text={driver && joinKnown([driver.license_plate_number, driver.name])}
    />
    <IconText materialIcon="map-marker-outline" text={formatStoreName(getStoresDifferentFrom(choseStores))} />
    {choseStores.map((destination, index) =>
      destination.store ? (
        <Text key={index}>
          <Text face="demiBold">{destination.store.code}:</Text>{' '}
          {units.map(({ key, name }) => `${Number(destination[key])} ${name}`).join(', ')}
        </Text>
      ) : null,
    )}
    {children}
  </Card>
);

const styles = StyleSheet.create({ card: { borderLeftWidth: 5 } });
