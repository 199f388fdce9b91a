import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Spinner } from '@/components/states/Spinner';
import { useBackPress } from '@/navigation/useBackPress';
import { useKeyboardHeight } from '@/platform/useKeyboardHeight';

interface Props {
  visible: boolean;
  children?: ReactNode;
}

/**
 * Dims the whole app under a spinner while something runs, and holds the phone's back button. What it holds takes the
 * spinner's place.
 */
export const LoadingOverlay = ({ visible, children }: Props) =>
  visible ? <RaisedOverlay>{children}</RaisedOverlay> : null;

function RaisedOverlay({ children }: Pick<Props, 'children'>) {
  useBackPress(() => {}, 'overlay');
  // A scanner handset's field keeps the keyboard, which would cover a dialog's buttons.
  const keyboard = useKeyboardHeight();
  return (
    <View style={styles.layer} accessibilityViewIsModal>
      <View style={[styles.centre, { paddingBottom: keyboard }]}>
        {Children.toArray(children).length > 0 ? (
          children
        ) : (
          <Spinner size="large" accessibilityLabel="Đang xử lý" />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.7)' },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
});
