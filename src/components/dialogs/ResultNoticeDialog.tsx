import { StyleSheet, View } from 'react-native';

import { ElevatedView } from '../frame/ElevatedView';
import { MyIcon } from '../icons/MyIcon';
import { ClosableTitle } from '../sheets/ClosableTitle';
import { Text } from '../Text';
import { Colors } from '../theme/Colors';
import { FontSizes } from '../theme/Fonts';

interface ResultNoticeDialogProps {
  message: string;
  onPressClose: () => void;
}

/** Says that something went well. */
export const ResultNoticeDialog = ({ message, onPressClose }: ResultNoticeDialogProps) => (
  <View role="alertdialog" aria-label="Thông báo" style={styles.card}>
    <ClosableTitle title="Thông báo" onClose={onPressClose} />
    <ElevatedView elevation={2} style={styles.box}>
      <View style={styles.circle}>
        <MyIcon name="yes" size={37} color={Colors.blue_50_104_173} />
      </View>
      <Text face="demiBold" size={FontSizes.h18} color={Colors.blue_50_104_173} style={styles.message}>
        {message}
      </Text>
    </ElevatedView>
  </View>
);

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    marginHorizontal: 14,
    paddingHorizontal: 15,
    paddingTop: 12,
    borderRadius: 10,
    backgroundColor: Colors.pale_grey,
  },
  box: {
    minHeight: 192,
    marginTop: 12,
    marginBottom: 20,
    padding: 16,
    gap: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 7,
  },
  circle: {
    width: 72,
    height: 72,
    borderRadius: 36,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgb(237,245,255)',
  },
  message: { textAlign: 'center' },
});
