/*
 * Shows a guide that the opener hands over whole in the route parameters. The guide's topics go to
 * an expandable list, which draws a header from each title and a GuideStepItem for each step. When
 * the screen goes away, it hands the camera back to an opener that passed showCamera.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { useRoute } from '@/navigation/useRoute';
import { ExpandableList } from '@/components/details/ExpandableList';
import { SectionHeader } from '@/components/details/SectionHeader';
import { BackButton } from '@/components/frame/BackButton';
import { BarTitle } from '@/components/frame/BarTitle';
import { NavBar } from '@/components/frame/NavBar';
import { Page } from '@/components/frame/Page';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { GuideStepItem } from './GuideStepItem';

/** How a feature is used, topic by topic and step by step. */
export function GuideScreen() {
  // showCamera is optional, as a guide can be opened from a place without a scanner. Openers
  // should pass a function that stays the same between renders: React also runs the cleanup below
  // when the dependency changes, which would turn the camera on while the guide is still open.
  const { data: guide, showCamera } = useRoute<'GUIDE_SCREEN'>().params;

  // On every way out: a scanner that lies below must not stay dark.
  useEffect(() => () => showCamera?.(true), [showCamera]);

  // The 0 in openOptions is the index of the first topic, which therefore starts open. headerKey
  // and memberKey name the fields of a topic that hold its title and its steps, so they must
  // follow any renaming in GuideSection.
  return (
    <Page backgroundColor={Colors.white}>
      <NavBar
        leftButton={<BackButton materialIcon="close" size={28} />}
        body={<BarTitle style={styles.title}>Hướng Dẫn</BarTitle>}
      />
      <ScrollBody showsVerticalScrollIndicator={false}>
        <Text size={FontSizes.h20}>
          Hướng dẫn sử dụng chức năng <Text face="bold">{guide.module_name}</Text> trên{' '}
          <Text face="bold">Employee App</Text>
        </Text>
        {guide.des_1 ? <Text style={styles.introduction}>{guide.des_1}</Text> : null}
        <ExpandableList
          dataSource={guide.data}
          headerKey="title"
          memberKey="data"
          openOptions={[0]}
          renderSectionHeaderX={(title, _, isOpen) => <SectionHeader title={title} isOpen={isOpen} />}
          renderRow={(step) => <GuideStepItem data={step} />}
        />
      </ScrollBody>
    </Page>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: 'center', marginHorizontal: 48 },
  introduction: { marginVertical: 8 },
});
