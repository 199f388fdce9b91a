import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { useCountUnread } from '@/features/notifications/shared/useCountUnread';
import { useAppSelector } from '@/store/hooks';

import { useHomeCatalogue } from './catalogue/useHomeCatalogue';
import { CovidAlert } from './CovidAlert';
import { useFeatureHost } from './shared/dispatch/useFeatureHost';
import { EarningsHeader } from './earnings/EarningsHeader';
import { useEarnings } from './earnings/useEarnings';
import { HomeGridBody } from './HomeGridBody';
import { HomeNavbar } from './HomeNavbar';
import { useStoreQuiz } from './quiz/useStoreQuiz';
import { useHomeStore } from './store/useHomeStore';
import { useRenewStore } from './store/useRenewStore';
import { useHomeRefresh } from './useHomeRefresh';
import { useHomeStart } from './useHomeStart';

/** Where everybody lands. It draws at once what the phone knows; each service's answer fills in its own part. */
export function HomeScreen() {
  useHomeStart();
  const covidLevel = useAppSelector((state) => state.user.store?.covidLevel);
  const { navbar, updateStore, storeSheet } = useHomeStore();
  const { changeScreen, choosers } = useFeatureHost(() => void updateStore());
  const { catalogue, loadCatalogue } = useHomeCatalogue();
  const renewStore = useRenewStore();
  const { quiz, loadQuiz } = useStoreQuiz();
  const { earnings, shouldShowCommission, loadEarnings } = useEarnings();
  const countUnread = useCountUnread();
  // The bell also counts by itself whenever the app is seen again.
  const loadUnread = async (isAsked: boolean) => void (isAsked && (await countUnread()));
  const { isRefreshing, refresh } = useHomeRefresh(
    [loadCatalogue, renewStore, loadQuiz, loadUnread],
    loadEarnings,
  );

  return (
    <View style={styles.screen}>
      <HomeNavbar {...navbar} />
      <HomeGridBody
        {...catalogue}
        changeScreen={changeScreen}
        updateStore={updateStore}
        isRefreshing={isRefreshing}
        onRefresh={refresh}
      >
        {covidLevel ? <CovidAlert level={covidLevel} /> : null}
        {shouldShowCommission ? <EarningsHeader {...earnings} /> : null}
      </HomeGridBody>
      {storeSheet}
      {choosers}
      {quiz}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.white } });
