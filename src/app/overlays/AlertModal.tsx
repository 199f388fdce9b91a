import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { Fonts, FontSizes } from '@/components/theme/Fonts';
import { actions } from '@/store/actions';
import type { AlertButton, AlertPayload } from '@/store/app/AlertPayload';
import type { AppDispatch } from '@/store/hooks';

interface Props extends Omit<AlertPayload, 'payload'> {
  /** Makes a button's `status` work: 401 signs out, 403 returns to the main screen. */
  dispatch?: AppDispatch;
  children?: ReactNode;
}

export function AlertModal({
  title = 'Thông báo',
  message = 'App đang có lỗi, bạn vui lòng thử lại lần sau',
  buttons,
  showCoppy = false,
  onPressCoppy,
  dispatch,
  children,
}: Props) {
  const close = () => dispatch?.(actions.appSetProps({ showLoading: false, error: null }));
  const press = ({ status, onPress }: AlertButton) => {
    if (dispatch && status === 403) dispatch(actions.navHomeWhenNotHavePermission());
    else if (dispatch && status === 401) dispatch(actions.removeUser());
    else onPress?.();
  };

  return (
    <View style={styles.box} role="alertdialog" aria-label={title}>
      <ScrollView style={styles.body} contentContainerStyle={styles.content}>
        <Text style={styles.title}>{title}</Text>
        {message ? <Text style={styles.message}>{message}</Text> : null}
        {children}
      </ScrollView>
      <View style={styles.buttons}>
        {(buttons ?? [{ text: 'Đồng ý', onPress: close }]).map((button) => (
          <Pressable
            key={button.text}
            role="button"
            onPress={() => press(button)}
            style={({ pressed }) => [styles.button, button.style, pressed && styles.pressed]}
          >
            <Text style={[styles.label, { color: button.color ?? Colors.blue }]}>{button.text}</Text>
          </Pressable>
        ))}
      </View>
      {showCoppy ? (
        <Pressable role="button" aria-label="Sao chép" hitSlop={8} style={styles.copy} onPress={onPressCoppy}>
          <MaterialCommunityIcons name="content-copy" size={30} color={Colors.warm_grey} />
        </Pressable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '90%', maxWidth: 480, maxHeight: '80%', borderRadius: 12, backgroundColor: Colors.white },
  body: { flexGrow: 0 },
  content: { padding: 24, gap: 12 },
  title: {
    fontSize: FontSizes.h18,
    fontFamily: Fonts.demiBold,
    color: Colors.charcoal_grey,
    textAlign: 'center',
  },
  message: {
    fontSize: FontSizes.small,
    lineHeight: FontSizes.small * 1.6,
    fontFamily: Fonts.regular,
    color: Colors.warm_grey,
    textAlign: 'center',
  },
  buttons: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: '#f4f5f9' },
  button: { flex: 1, minHeight: 52, padding: 8, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  label: { fontSize: FontSizes.h18, fontFamily: Fonts.medium, textAlign: 'center' },
  copy: { position: 'absolute', top: 10, right: 10 },
});
