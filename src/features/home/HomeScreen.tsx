import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { Fonts, FontSizes } from '@/components/theme/Fonts';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { MENUS_HOME } from './catalogue/menusHome';
import { ModuleMenuItem } from './catalogue/ModuleMenuItem';
import { FEATURES } from './dispatch/features';
import { HomeNavbar } from './HomeNavbar';

export function HomeScreen() {
  const favourites = useAppSelector((state) => state.menuHome.data);
  const store = useAppSelector((state) => state.user.store);
  const dispatch = useAppDispatch();

  const openFeature = (code: number) => {
    const does = FEATURES[code]?.does;
    if (typeof does === 'function') dispatch(does({ store, checkDate: null }));
  };
  const free = MENUS_HOME.flatMap(({ data }) => data).filter(({ permission }) => !permission);

  return (
    <View style={styles.screen}>
      <HomeNavbar />
      <ScrollView showsVerticalScrollIndicator={false}>
        <Text style={styles.title}>Đề xuất cho bạn</Text>
        <View style={styles.grid}>
          {favourites.map((entry) => (
            <ModuleMenuItem key={entry.type} name={entry.name} onPress={() => openFeature(entry.type)} />
          ))}
        </View>
        <Text style={styles.title}>Danh mục Employee App</Text>
        <View style={styles.grid}>
          {free.map((entry) => (
            <ModuleMenuItem key={entry.type} name={entry.name} onPress={() => openFeature(entry.type)} />
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  title: { margin: 12, fontFamily: Fonts.demiBold, fontSize: FontSizes.h18, color: Colors.dark },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8 },
});
