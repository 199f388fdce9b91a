import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { Switch } from '@/components/inputs/Switch';

interface Props {
  name: string;
  /** The criterion applies to this store. */
  isEnabled: boolean;
  onEnable: (isEnabled: boolean) => void;
  /** The criterion itself, beside the switch. */
  head: ReactNode;
  children?: ReactNode;
}

/** One criterion of a running check, which may not apply. */
export const CriterionCard = ({ name, isEnabled, onEnable, head, children }: Props) => (
  <Card>
    <View style={styles.head}>
      <View style={styles.name}>{head}</View>
      <Switch value={isEnabled} onValueChange={onEnable} label={`Áp dụng: ${name}`} />
    </View>
    {children}
  </Card>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1 },
});
