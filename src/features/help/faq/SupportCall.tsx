import { StyleSheet, View } from 'react-native';

import { PHONE_SUPPORT } from '@/config/settings';
import { dial } from '@/platform/dial';
import { systemAlert } from '@/platform/systemAlert';

import { FaqCaption } from './FaqCaption';
import { FaqRow } from './FaqRow';

async function callSupport() {
  try {
    if (!(await dial(PHONE_SUPPORT.PHONE))) await systemAlert('Phone number is not available');
  } catch (error) {
    console.warn(error);
  }
}

/** What is left when the FAQ has no answer. */
export const SupportCall = ({ caption }: { caption: string }) => (
  <View style={styles.block}>
    <FaqCaption>{caption}</FaqCaption>
    <FaqRow icon="headset" text="Liên hệ bộ phận Hỗ trợ" onPress={() => void callSupport()} />
  </View>
);

const styles = StyleSheet.create({ block: { gap: 10, marginTop: 14 } });
