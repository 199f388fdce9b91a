import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { DarkStatusBar } from '@/components/frame/DarkStatusBar';
import { Page } from '@/components/frame/Page';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { Colors } from '@/config/theme/Colors';
import { useInsets } from '@/platform/useInsets';
import logo from '@/resources/images/logo.png';

interface Props {
  onClose: () => void;
  children: ReactNode;
}

/** A page of its own, without the app's bar. */
export function EmailCheckPage({ onClose, children }: Props) {
  const { top } = useInsets();
  return (
    <Page backgroundColor={Colors.white}>
      <DarkStatusBar />
      <View style={[styles.bar, { marginTop: top }]}>
        <IconButton materialIcon="close" size={30} onPress={onClose} />
      </View>
      <ScrollBody contentContainerStyle={styles.content}>
        <View style={styles.body}>{children}</View>
        <Image source={logo} style={styles.logo} accessibilityLabel="Talvenoria" />
      </ScrollBody>
    </Page>
  );
}

const styles = StyleSheet.create({
  bar: { minHeight: 56, flexDirection: 'row', alignItems: 'center' },
  content: {
    flexGrow: 1,
    justifyContent: 'space-between',
    paddingHorizontal: 24,
    paddingVertical: 0,
    gap: 24,
  },
  body: { gap: 16 },
  logo: { width: 200, height: 48, marginBottom: 16, alignSelf: 'center', resizeMode: 'contain' },
});
