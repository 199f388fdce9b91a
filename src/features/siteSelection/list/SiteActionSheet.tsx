import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { ACTIONS_SITE } from '@/config/siteOptions';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { pageInset } from '@/config/theme/Shapes';

export type SiteAction = (typeof ACTIONS_SITE)[number];

interface Props {
  onChoose: (action: SiteAction['text']) => void;
  onClose: () => void;
}

/** What can be done with a site. */
export const SiteActionSheet = ({ onChoose, onClose }: Props) => (
  <BottomSheet visible title="Tùy chọn" onClose={onClose}>
    <View style={styles.actions}>
      {ACTIONS_SITE.map(({ id, icon, text }) => (
        <Touchable
          key={id}
          style={styles.action}
          onPress={() => {
            onClose();
            onChoose(text);
          }}
        >
          <Icon materialIcon={icon} size={28} color={Colors.blue} />
          <Text size={FontSizes.medium} color={Colors.dark}>
            {text}
          </Text>
        </Touchable>
      ))}
    </View>
  </BottomSheet>
);

const styles = StyleSheet.create({
  actions: { paddingHorizontal: pageInset, paddingBottom: 10 },
  action: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 16 },
});
