import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { DarkStatusBar } from '@/components/frame/DarkStatusBar';
import { Page } from '@/components/frame/Page';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { useInsets } from '@/platform/useInsets';
import { appVersion } from '@/platform/device';
import logo from '@/resources/images/logo.png';

interface Props {
  /** Fields and buttons. */
  children: ReactNode;
  /** What else leads on from here, at the foot of the screen. */
  footer: ReactNode;
}

/** What people see before they are signed in: who we are, what we stand for, and a form. */
export function Entrance({ children, footer }: Props) {
  const { top } = useInsets();
  return (
    <Page backgroundColor={Colors.pale_grey}>
      <DarkStatusBar />
      <ScrollBody contentContainerStyle={[styles.content, { paddingTop: top + 24 }]}>
        <View style={styles.company}>
          <Image source={logo} style={styles.logo} accessibilityLabel="Talvenoria" />
          <Text size={FontSizes.h18} style={styles.centred}>
            Tận tâm với từng khách hàng
          </Text>
          <Text size={FontSizes.h18} style={styles.centred}>
            Chính xác từng đơn thuốc
          </Text>
        </View>
        <View style={styles.form}>{children}</View>
        <View style={styles.footer}>
          {footer}
          <Text color={Colors.warm_grey} style={styles.centred}>
            Version {appVersion}
          </Text>
        </View>
      </ScrollBody>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    justifyContent: 'space-between',
    width: '100%',
    maxWidth: 440,
    alignSelf: 'center',
    paddingHorizontal: 24,
    paddingBottom: 16,
    gap: 24,
  },
  company: { gap: 4 },
  logo: { width: '90%', maxWidth: 290, height: 68, alignSelf: 'center', resizeMode: 'contain' },
  centred: { textAlign: 'center' },
  form: { gap: 16 },
  footer: { gap: 4 },
});
