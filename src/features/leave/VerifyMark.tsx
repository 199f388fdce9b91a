import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { lookOfCertificate, NO_NEED, VERIFIED } from '@/config/leaveStatus';

/** How far a leave's certificate has come: a dot, or a badge once it is accepted. */
export function VerifyMark({ status }: { status?: number | null }) {
  const look = lookOfCertificate(status);
  if (!look || status === NO_NEED) return null;
  return (
    <View role="img" aria-label={look.label}>
      {status === VERIFIED ? (
        <Icon materialIcon="check-decagram" size={20} color={look.color} />
      ) : (
        <View style={[styles.dot, { backgroundColor: look.color }]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ dot: { width: 10, height: 10, borderRadius: 5 } });
