import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { DialogCard } from '@/components/dialogs/DialogCard';
import { DialogContainer } from '@/components/dialogs/DialogContainer';
import { RadioRow } from '@/components/inputs/RadioRow';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { useToday } from '@/platform/useToday';

interface Props {
  year: number;
  onPressCancel: () => void;
  onPressSelect: (year: number) => void;
}

const YEARS = 6;

/** Asks for one of the last years. */
export function YearChooser({ year, onPressCancel, onPressSelect }: Props) {
  const [chosen, setChosen] = useState(year);
  const thisYear = dayjs(useToday()).year();
  return (
    <DialogContainer onBack={onPressCancel}>
      <DialogCard
        title="Chọn năm"
        footer={
          <>
            <Button text="Đóng" color={Colors.red} onPress={onPressCancel} style={styles.button} />
            <Button text="Đồng ý" onPress={() => onPressSelect(chosen)} style={styles.button} />
          </>
        }
      >
        {Array.from({ length: YEARS }, (_, back) => thisYear - back).map((choice) => (
          <RadioRow
            key={choice}
            value={choice === chosen}
            onPress={() => setChosen(choice)}
            style={styles.choice}
          >
            <Text size={FontSizes.medium}>{choice}</Text>
          </RadioRow>
        ))}
      </DialogCard>
    </DialogContainer>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1 },
  choice: { minHeight: 44, gap: 12 },
});
