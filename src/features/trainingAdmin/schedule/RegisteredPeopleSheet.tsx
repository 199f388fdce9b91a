import { ScrollView, StyleSheet } from 'react-native';

import { BottomSheet } from '@/components/sheets/BottomSheet';
import { pageInset } from '@/config/theme/Shapes';
import { PersonLine } from '@/features/training/shared/PersonLine';

import type { Registration } from '../registrations';

interface Props {
  /** One of the registrations for the class. */
  itemSelected: Registration;
  onPressClose: () => void;
}

/** Everybody who has registered for a class. */
export const RegisteredPeopleSheet = ({ itemSelected, onPressClose }: Props) => (
  <BottomSheet visible title="Đã đăng ký" height={365} onClose={onPressClose}>
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.people}>
      {itemSelected.course?.storeCourseAttendees?.map(({ user }, index) => (
        <PersonLine key={index} person={user} />
      ))}
    </ScrollView>
  </BottomSheet>
);

const styles = StyleSheet.create({ people: { gap: 16, padding: pageInset } });
