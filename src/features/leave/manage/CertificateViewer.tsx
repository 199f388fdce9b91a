/*
 * Shows the certificate photos of one leave request on a black layer, with up to two buttons below
 * for refusing or accepting them. mayDo decides for each verdict whether its button appears. A
 * press closes the viewer and then passes the action to act, together with the same request whose
 * images were on show.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { IconButton } from '@/components/buttons/IconButton';
import { BarTitle } from '@/components/frame/BarTitle';
import { HeaderBar } from '@/components/frame/HeaderBar';
import { Layer } from '@/components/layers/Layer';
import { SliderImage } from '@/components/media/SliderImage';
import { Colors } from '@/config/theme/Colors';
import { useInsets } from '@/platform/useInsets';

import { mayDo } from '../actions/leaveActions';
import { useLeaveActions } from '../actions/useLeaveActions';
import type { LeaveRequest } from '../leaveQueries';

interface Props {
  request: LeaveRequest;
  onClose: () => void;
}

/**
 * The order here is the order of the buttons from left to right. "as const" keeps the names as
 * literal types instead of plain strings.
 */
const verdicts = [
  { name: 'removeAttachmentStoreDateOffRequest', verb: 'Từ chối', color: Colors.red },
  { name: 'verifyStoreDateOffRequest', verb: 'Chấp nhận', color: Colors.blue },
] as const;

/** The photos of a certificate on the whole screen, to be accepted or refused. A tap on one shows it larger. */
export function CertificateViewer({ request, onClose }: Props) {
  const act = useLeaveActions();
  // The photos take the full width and 65% of the height: 520 of a window 800 high.
  const { width, height } = useWindowDimensions();
  // Added to the 12 below the buttons, so an inset of 34 gives a padding of 46 and keeps them
  // clear of the screen's bottom edge.
  const { bottom } = useInsets();
  return (
    <Layer onClose={onClose} style={styles.screen}>
      <HeaderBar
        backgroundColor={Colors.black}
        leftButton={<IconButton icon="arrow-left" size={24} color={Colors.white} onPress={onClose} />}
        body={<BarTitle>Hình ảnh xác thực</BarTitle>}
      />
      <View style={styles.photos}>
        <SliderImage
          resizeMode="contain"
          images={request.images ?? []}
          width={width}
          height={height * 0.65}
        />
      </View>
      <View style={[styles.verdicts, { paddingBottom: bottom + 12 }]}>
        {verdicts.map(({ name, verb, color }) =>
          mayDo(request, name) ? (
            <Button
              key={name}
              text={verb}
              color={color}
              style={styles.verdict}
              onPress={() => {
                // Closing comes first, so that act doesn't put its question over an open viewer.
                onClose();
                act(name, request, {
                  verb,
                  about: `hình ảnh xác thực của ${request.user?.name ?? 'nhân viên'}`,
                });
              }}
            />
          ) : null,
        )}
      </View>
    </Layer>
  );
}

/**
 * Two verdicts share the row equally up to 200 each; a single one stops at 200 and is centred.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: Colors.black },
  photos: { flex: 1, justifyContent: 'center' },
  verdicts: { flexDirection: 'row', justifyContent: 'center', gap: 12, paddingHorizontal: 12 },
  verdict: { flex: 1, maxWidth: 200 },
});
