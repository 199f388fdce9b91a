import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon, type MaterialIconName } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';
import { Corners, pageInset } from '@/config/theme/Shapes';

import { RegistrationStatusTab } from './RegistrationStatusTab';
import { SubjectsToTrainTab } from './SubjectsToTrainTab';

const tabs: readonly { title: string; icon: MaterialIconName; Content: React.ComponentType }[] = [
  { title: 'Danh sách lớp', icon: 'format-list-bulleted', Content: SubjectsToTrainTab },
  { title: 'Tình trạng đăng ký', icon: 'playlist-check', Content: RegistrationStatusTab },
];

/** What is still to be trained: where to register, and what has become of the registrations. */
export function TrainingRegisterNotTrainedTabs() {
  const [open, setOpen] = useState(tabs[0]!);
  return (
    <>
      <View role="tablist" style={styles.tabs}>
        {tabs.map((tab) => {
          const isOpen = tab === open;
          return (
            <Touchable
              key={tab.title}
              accessibilityRole="tab"
              accessibilityState={{ selected: isOpen }}
              onPress={() => setOpen(tab)}
              style={[styles.tab, isOpen && styles.open]}
            >
              <Icon
                materialIcon={tab.icon}
                size={28}
                color={isOpen ? Colors.white : Colors.primaryKeyColor}
              />
              <Text
                face={isOpen ? 'demiBold' : 'regular'}
                color={isOpen ? Colors.white : Colors.dark}
                style={styles.title}
              >
                {tab.title}
              </Text>
            </Touchable>
          );
        })}
      </View>
      <open.Content />
    </>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', gap: 12, paddingHorizontal: pageInset, paddingTop: 12, paddingBottom: 6 },
  tab: {
    flex: 1,
    minHeight: 72,
    padding: 8,
    gap: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  open: { backgroundColor: Colors.purple },
  title: { textAlign: 'center' },
});
