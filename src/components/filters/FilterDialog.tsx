import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useBackPress } from '@/app/useBackPress';

import { Button } from '../buttons/Button';
import { IconButton } from '../buttons/IconButton';
import { DialogContainer } from '../dialogs/DialogContainer';
import { Text } from '../Text';
import { Colors } from '../theme/Colors';
import { FontSizes } from '../theme/Fonts';

interface Props {
  title?: string;
  onClose: () => void;
  onClear: () => void;
  onApply: () => void;
  clearText?: string;
  applyText?: string;
  /** `FilterSection`s or fields. */
  children: ReactNode;
}

/** The frame of a filter that lies over its list. Draw it only while it is open, so that it starts afresh. */
export function FilterDialog({
  title = 'Lọc dữ liệu',
  onClose,
  onClear,
  onApply,
  clearText = 'Xoá lọc',
  applyText = 'Lọc dữ liệu',
  children,
}: Props) {
  useBackPress(onClose);
  return (
    <DialogContainer>
      <View role="dialog" aria-label={title} style={styles.card}>
        <View style={styles.head}>
          <Text face="demiBold" size={FontSizes.h18} color={Colors.white} style={styles.title}>
            {title}
          </Text>
          <IconButton materialIcon="close" size={24} color={Colors.white} onPress={onClose} />
        </View>
        <ScrollView
          style={styles.body}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.fields}
        >
          {children}
        </ScrollView>
        <View style={styles.buttons}>
          <Button text={clearText} outlined style={styles.button} onPress={onClear} />
          <Button text={applyText} style={styles.button} onPress={onApply} />
        </View>
      </View>
    </DialogContainer>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '92%',
    maxWidth: 480,
    maxHeight: '85%',
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: Colors.f7f7f9,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 16,
    paddingVertical: 4,
    backgroundColor: Colors.primaryKeyColor,
  },
  title: { flex: 1 },
  body: { flexGrow: 0 },
  fields: { padding: 16, gap: 16 },
  buttons: { flexDirection: 'row', gap: 10, paddingHorizontal: 16, paddingBottom: 8 },
  button: { flex: 1 },
});
