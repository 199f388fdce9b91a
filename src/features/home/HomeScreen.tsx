import { StyleSheet, View } from 'react-native';

import { useStoreChoice } from '@/components/stores/useStoreChoice';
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
import { useRenewStore } from './store/useRenewStore';
import { useHomeRefresh } from './useHomeRefresh';
import { useHomeStart } from './useHomeStart';

/** Where everybody lands. It draws at once what the phone knows; each service's answer fills in its own part. */
export function HomeScreen() {
  useHomeStart();
  const covidLevel = useAppSelector((state) => state.user.store?.covidLevel);
  const { error, isSearching, updateStore, storeSheet } = useStoreChoice();
  const { changeScreen, choosers } = useFeatureHost();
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
      <HomeNavbar error={error} isUpdating={isSearching} onPressUpdateStore={updateStore} />
      <HomeGridBody
        {...catalogue}
        changeScreen={changeScreen}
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
