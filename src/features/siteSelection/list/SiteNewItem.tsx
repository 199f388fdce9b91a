import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { IconButton } from '@/components/buttons/IconButton';
import { Card } from '@/components/Card';
import { StatusChip } from '@/components/details/StatusChip';
import { PhotoSlides } from '@/components/media/PhotoSlides';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { Touchable } from '@/components/Touchable';
import { formatNumber } from '@/components/utils/numbers';
import { Colors } from '@/config/theme/Colors';

import { metres } from '../metres';
import { SiteAddress } from '../SiteAddress';
import type { SiteSelection } from './siteSelectionQuery';

interface Props {
  data: SiteSelection;
  onPress: (site: SiteSelection) => void;
  onActionPress: (site: SiteSelection) => void;
  onPublish: (site: SiteSelection) => void;
}

/** A site of the list: what it looks like, how good it is, and what can be done with it. */
export function SiteNewItem({ data: site, onPress, onActionPress, onPublish }: Props) {
  const { ratings } = site;
  const isQualified = ratings?.label === 'Qualified';
  const sizes = {
    'Chiều dài': metres(site.length),
    'Chiều rộng': metres(site.width),
    'Diện tích': metres(site.rental_area),
  };
  return (
    <Card>
      <PhotoSlides images={site.location_pictures} />
      <Touchable onPress={() => onPress(site)} style={styles.facts}>
        <View style={styles.tags}>
          {ratings?.label ? (
            <StatusChip text={ratings.label} color={isQualified ? Colors.green : Colors.orange} />
          ) : null}
          <StatusChip text={`${formatNumber(ratings?.score ?? 0)} SCORE`} color={Colors.purple} />
        </View>
        <SiteAddress site={site} />
        <View style={styles.sizes}>
          {Object.entries(sizes).map(([name, size]) => (
            <View key={name}>
              <Text color={Colors.warm_grey}>{name}</Text>
              <Title>{size}</Title>
            </View>
          ))}
        </View>
      </Touchable>
      <View style={styles.actions}>
        {isQualified && !site.published ? (
          <Button text="Publish" color={Colors.green} style={styles.action} onPress={() => onPublish(site)} />
        ) : null}
        {isQualified ? null : (
          <View aria-hidden style={[styles.action, styles.unqualified]}>
            <Text face="medium" color={Colors.warm_grey}>
              Unqualified
            </Text>
          </View>
        )}
        <IconButton
          materialIcon="dots-horizontal"
          size={26}
          color={Colors.blue}
          onPress={() => onActionPress(site)}
          style={styles.more}
        />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  facts: { gap: 6 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  sizes: { flexDirection: 'row', justifyContent: 'space-between', gap: 10, paddingVertical: 4 },
  actions: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  action: { flex: 1, minWidth: 130, marginVertical: 0 },
  unqualified: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.pale_grey,
  },
  more: { marginLeft: 'auto' },
});
