import { StyleSheet, View } from 'react-native';

import type { StoreCourseUserProgramsQuery } from '@/__generated__/StoreCourseUserProgramsQuery.graphql';
import { BarFrame } from '@/components/frame/BarFrame';
import { ElevatedView } from '@/components/frame/ElevatedView';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { Icon } from '@/components/icons/Icon';
import { LoadFailedRow } from '@/components/lists/LoadFailedRow';
import { Spinner } from '@/components/states/Spinner';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners, pageInset } from '@/config/theme/Shapes';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import { useGraphQuery } from '@/data/graphql/useGraphQuery';
import { GUIDE_TRAINING_ROUTE } from '@/features/help/shared/guides/GUIDE_TRAINING_ROUTE';
import { useFeatureHost } from '@/features/home/shared/dispatch/useFeatureHost';
import { FeaturePicture } from '@/features/home/shared/pictures/FeaturePicture';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { programmesQuery, type Programme } from '../shared/programmesQuery';
import { useClassNews } from '../shared/useClassNews';
import { StandingEmployee } from './StandingEmployee';

/** Those that home opens too, by the codes that they have there. */
const menus = [
  { name: 'Điểm danh', picture: 'icon_trainging', code: 18 },
  { name: 'Đăng ký và Duyệt', picture: 'student', code: 37 },
  { name: 'Thông tin CH', picture: 'ic_store_report', code: 20 },
] as const;

const isCompleted = ({ total_subjects, total_completed_subjects }: Programme) =>
  total_completed_subjects === total_subjects;

/** Where learners start from, with a badge for each programme that they have completed. */
export function ProfileTrainScreen() {
  const { name, position } = useAppSelector((state) => state.user);
  const dispatch = useAppDispatch();
  const { changeScreen, choosers } = useFeatureHost();
  const programmes = useGraphQuery<StoreCourseUserProgramsQuery>(programmesQuery, {}, { force: true });
  useClassNews(programmes.reload);
  const badges = (programmes.data?.storeCourseUserPrograms ?? []).filter(isCompleted);

  return (
    <BarFrame title={`Hi ${name ?? ''}`} guide={GUIDE_TRAINING_ROUTE}>
      <ScrollBody contentContainerStyle={styles.page}>
        <View style={styles.row}>
          <View style={styles.menus}>
            <MenuEntry
              name="Lộ trình học tập"
              picture={<Icon materialIcon="routes" size={40} color={Colors.green_25_172_0} />}
              onPress={() => dispatch(actions.navChangeScreen({ screenName: 'LIST_LEVEL_TRANING_SCREEN' }))}
            />
            {menus.map(({ name: label, picture, code }) => (
              <MenuEntry
                key={code}
                name={label}
                picture={<FeaturePicture icon={picture} />}
                onPress={() => changeScreen(code)}
              />
            ))}
          </View>
          <View style={styles.employee}>
            <StandingEmployee />
          </View>
          <View style={styles.badges}>
            {programmes.isLoading ? <Spinner /> : null}
            {badges.map((level) => (
              <Touchable
                key={level.id}
                style={styles.badge}
                onPress={() =>
                  dispatch(actions.navChangeScreen({ screenName: 'TAB_SUBJECT_OF_LEVEL_SCREEN', level }))
                }
              >
                <Icon materialIcon="medal" size={40} color={Colors.primaryKeyColor} />
                <Text face="demiBold" color={Colors.dark} style={styles.centred}>
                  {level.name}
                </Text>
              </Touchable>
            ))}
          </View>
        </View>
        {programmes.error && !isAlreadyShown(programmes.error) ? (
          <LoadFailedRow hasInset onRetry={programmes.reload} />
        ) : null}
        <Title size={FontSizes.h18} style={[styles.centred, styles.position]}>
          {position}
        </Title>
      </ScrollBody>
      {choosers}
    </BarFrame>
  );
}

const MenuEntry = ({
  name,
  picture,
  onPress,
}: {
  name: string;
  picture: React.ReactNode;
  onPress: () => void;
}) => (
  <Touchable onPress={onPress}>
    <ElevatedView elevation={2} style={styles.menu}>
      {picture}
      <Text face="medium" color={Colors.dark} style={styles.centred}>
        {name}
      </Text>
    </ElevatedView>
  </Touchable>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: 0 },
  row: { flexGrow: 1, flexDirection: 'row' },
  menus: { width: 124, padding: 12, gap: 12, backgroundColor: Colors.primaryKeyColor },
  menu: {
    minHeight: 96,
    padding: 8,
    gap: 6,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.card,
  },
  employee: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  badges: { width: 112, paddingVertical: 24, paddingRight: pageInset, gap: 20 },
  badge: { alignItems: 'center', gap: 4 },
  centred: { textAlign: 'center' },
  position: { marginVertical: 30 },
});
