import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BackButton } from '@/components/frame/BackButton';
import { BarTitle } from '@/components/frame/BarTitle';
import { HeaderBar } from '@/components/frame/HeaderBar';
import { Page } from '@/components/frame/Page';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { useRoute } from '@/navigation/useRoute';

import { PhotoCarousel } from '../shared/PhotoCarousel';
import { viewOf } from './photoViews';

export interface FullPhotoParams {
  arrImage: readonly string[];
}

/** The photos of premises on a screen of their own. */
export function ViewFullPhotoSite() {
  const { arrImage } = useRoute<'ViewFullPhotoSite'>().params;
  const [page, setPage] = useState(0);
  return (
    <Page backgroundColor={Colors.black}>
      <HeaderBar
        backgroundColor={Colors.black}
        leftButton={<BackButton />}
        body={<BarTitle>{arrImage.length > 0 ? `${page + 1}/${arrImage.length}` : 'Không có hình'}</BarTitle>}
      />
      <View style={styles.photos}>
        <PhotoCarousel images={arrImage} height={420} onPage={setPage} />
        <Text color={Colors.white} style={styles.view}>
          {viewOf(arrImage, page)}
        </Text>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  photos: { flex: 1, justifyContent: 'center', gap: 12 },
  view: { textAlign: 'center' },
});
