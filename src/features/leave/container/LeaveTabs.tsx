import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { RetryButton } from '@/components/states/RetryButton';
import { shadow } from '@/components/frame/shadow';
import type { TabBarProps } from '@/components/tabs/TabBar';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import type { GraphQuery } from '@/data/graphql/useGraphQuery';

interface Props extends TabBarProps {
  /** Tells whether there are any tabs. */
  query: GraphQuery<unknown>;
}

/** A pill with two halves, on the lower edge of the card above it. */
export function LeaveTabs({ query: { data, isLoading, error, reload }, titles, value, onChange }: Props) {
  if (isLoading && !data) return <ActivityIndicator color={Colors.primaryKeyColor} style={styles.state} />;
  if (error && !isAlreadyShown(error)) {
    return (
      <View style={[styles.state, styles.failure]}>
        <Text color={Colors.warm_grey}>Lỗi kết nối máy chủ</Text>
        <RetryButton onPress={reload} />
      </View>
    );
  }
  if (titles.length === 0) return null;
  return (
    <View role="tablist" style={styles.pill}>
      {titles.map((title, position) => {
        const isOpen = position === value;
        return (
          <Touchable
            key={title}
            accessibilityRole="tab"
            accessibilityState={{ selected: isOpen }}
            onPress={() => onChange(position)}
            style={[styles.tab, isOpen && styles.open]}
          >
            <Text
              face={isOpen ? 'demiBold' : 'regular'}
              size={FontSizes.medium}
              color={isOpen ? Colors.white : Colors.charcoal_grey}
              maxFontSizeMultiplier={1.3}
            >
              {title}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  state: { minHeight: 44 },
  failure: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  pill: {
    ...shadow(4),
    flexDirection: 'row',
    alignSelf: 'center',
    width: '75%',
    marginTop: -28,
    marginBottom: 6,
    borderRadius: 22,
  },
  tab: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 22 },
  open: { backgroundColor: Colors.blue },
});
