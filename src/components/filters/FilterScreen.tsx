import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { pageInset } from '@/config/theme/Shapes';
import { useRoute } from '@/navigation/useRoute';

import { TextButton } from '../buttons/TextButton';
import { BackButton } from '../frame/BackButton';
import { BarTitle } from '../frame/BarTitle';
import { HeaderBar } from '../frame/HeaderBar';
import { Page } from '../frame/Page';
import { ScrollBody } from '../frame/ScrollBody';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { useTellFilter } from './filterNews';

interface Props {
  title?: string;
  clearText?: string;
  applyText?: string;
  /** Puts the choices back. The screen stays, unless this leaves it. */
  onClear: () => void;
  /** Hands the filter over. The screen has gone back by then. */
  onApply: () => void;
  /** `FilterSection`s. */
  children: ReactNode;
}

/** The frame of a filter that has a screen of its own. */
export function FilterScreen({
  title = 'Lọc kết quả',
  clearText = 'Xoá hết',
  applyText = 'Áp dụng bộ lọc',
  onClear,
  onApply,
  children,
}: Props) {
  const { goBack } = useRoute();
  const tellFilter = useTellFilter();

  function apply() {
    goBack();
    onApply();
    tellFilter();
  }
  function clear() {
    onClear();
    tellFilter();
  }

  return (
    <Page backgroundColor={Colors.f7f7f9}>
      <HeaderBar
        backgroundColor={Colors.white}
        elevation={2}
        leftButton={<BackButton color={Colors.dark} />}
        body={<BarTitle color={Colors.dark}>{title}</BarTitle>}
        rightView={
          <Touchable onPress={clear} style={styles.clear}>
            <Text size={FontSizes.medium} color={Colors.dark}>
              {clearText}
            </Text>
          </Touchable>
        }
      />
      <ScrollBody contentContainerStyle={styles.sections}>{children}</ScrollBody>
      <TextButton text={applyText} onPress={apply} style={styles.apply} />
    </Page>
  );
}

const styles = StyleSheet.create({
  clear: { minHeight: 44, paddingHorizontal: pageInset, justifyContent: 'center' },
  sections: { gap: 10 },
  apply: { marginVertical: 0, borderRadius: 0 },
});
