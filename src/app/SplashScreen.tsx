import { useLayoutEffect } from 'react';
import { ActivityIndicator, Image, StatusBar, StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import logo from '@/resources/images/logo.png';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** Decides where the app opens: the main screen for who is signed in, sign-in for all others. */
export function SplashScreen() {
  const isSignedIn = useAppSelector((state) => Boolean(state.user.token));
  const dispatch = useAppDispatch();

  // Before anything is painted: the next screen is usually there at once.
  useLayoutEffect(() => {
    dispatch(isSignedIn ? actions.navMain() : actions.navLogIn());
  }, [dispatch, isSignedIn]);

  return (
    <View style={styles.root}>
      <StatusBar barStyle="dark-content" animated />
      <Image source={logo} style={styles.logo} accessibilityLabel="Talvenoria" />
      <ActivityIndicator size="large" color={Colors.primaryKeyColor} />
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.white },
  logo: { height: 80, width: 320, maxWidth: '80%', marginBottom: 20, resizeMode: 'contain' },
});
