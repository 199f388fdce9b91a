import { StyleSheet, View } from 'react-native';

import { FieldCard } from '@/components/inputs/FieldCard';
import { FieldTitle } from '@/components/inputs/FieldTitle';
import { RadioRow } from '@/components/inputs/RadioRow';
import { LoadFailedRow } from '@/components/lists/LoadFailedRow';
import { Spinner } from '@/components/states/Spinner';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import type { GraphQuery } from '@/data/graphql/useGraphQuery';

interface Priority {
  value: number;
  label?: string | null;
  /** 1: shown as urgent. */
  highlight?: number | null;
}

interface Props {
  /** The service's priorities, or those of the app. */
  source: { priorities: readonly Priority[] } & Partial<
    Pick<GraphQuery<unknown>, 'isLoading' | 'error' | 'reload'>
  >;
  value: number | null;
  onChange: (value: number) => void;
  error?: string;
}

const colorOf = (isUrgent: boolean, isChosen: boolean) =>
  isUrgent ? Colors.red2 : isChosen ? Colors.primaryKeyColor : Colors.warm_grey;

/** How urgent a request is. */
export const PriorityChoice = ({ source, value, onChange, error }: Props) => (
  <FieldCard title="Độ ưu tiên" error={error}>
    <FieldTitle title="Độ ưu tiên" />
    <View accessibilityRole="radiogroup" style={styles.choices}>
      {source.priorities.map((priority) => {
        const isChosen = priority.value === value;
        return (
          <RadioRow key={priority.value} value={isChosen} onPress={() => onChange(priority.value)}>
            <Text
              face="demiBold"
              size={FontSizes.medium}
              color={colorOf(priority.highlight === 1, isChosen)}
              style={styles.label}
            >
              {priority.label || 'Chưa có tên'}
            </Text>
          </RadioRow>
        );
      })}
    </View>
    {source.isLoading ? <Spinner /> : null}
    {source.error && source.reload ? <LoadFailedRow onRetry={source.reload} /> : null}
  </FieldCard>
);

const styles = StyleSheet.create({ choices: { paddingLeft: 5 }, label: { flexShrink: 1 } });
