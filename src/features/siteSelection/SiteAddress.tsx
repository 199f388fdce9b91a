import { View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

interface Named {
  readonly name?: string | null;
}

interface Props {
  site: {
    readonly street_no?: string | null;
    readonly street_name?: string | null;
    readonly ward?: Named | null;
    readonly district?: Named | null;
  };
}

export const streetOf = ({ street_no, street_name }: Props['site']) =>
  [street_no, street_name].filter(Boolean).join(' ');

/** Where a site is, in two lines. */
export const SiteAddress = ({ site }: Props) => (
  <View>
    <Text face="bold" size={FontSizes.h18} color={Colors.dark}>
      {[streetOf(site), site.ward?.name].filter(Boolean).join(', ')}
    </Text>
    <Text color={Colors.warm_grey}>{site.district?.name}</Text>
  </View>
);
