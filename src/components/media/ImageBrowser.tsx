import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useRoute } from '@/navigation/useRoute';
import { HeaderBar } from '@/components/frame/HeaderBar';
import { EmptyView } from '@/components/states/EmptyView';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { useInsets } from '@/platform/useInsets';
import { Touchable } from '@/components/Touchable';
import { newestPhotos, type LibraryPhoto } from '@/platform/photoLibrary';

import { askForSettings } from './askForSettings';

const COLUMNS = 3;

/** The phone's newest photos, of which one is handed back. */
export function ImageBrowser() {
  const { params, goBack } = useRoute<'ImageBrowser'>();
  const { width } = useWindowDimensions();
  const { bottom } = useInsets();
  const [photos, setPhotos] = useState<readonly LibraryPhoto[]>();
  const side = width / COLUMNS - 4;

  useEffect(() => {
    newestPhotos(100).then(
      (found) => {
        setPhotos(found ?? []);
        if (!found) askForSettings('Bạn vui lòng cấp quyền truy cập ảnh cho ứng dụng');
      },
      () => setPhotos([]),
    );
  }, []);

  function choose(photo: LibraryPhoto) {
    goBack();
    params.onPickImage?.(photo);
  }

  return (
    <View style={styles.screen}>
      <HeaderBar
        backgroundColor={Colors.black}
        leftButton={
          <Touchable style={styles.close} onPress={goBack}>
            <Text face="medium" size={18} color={Colors.white}>
              Close
            </Text>
          </Touchable>
        }
        body={
          <Text face="medium" size={18} color={Colors.white} style={styles.title}>
            {' Camera Roll'}
          </Text>
        }
        rightView={<View style={{ width: 50 }} />}
      />
      <FlatList
        keyboardShouldPersistTaps="handled"
        data={photos}
        numColumns={COLUMNS}
        keyExtractor={({ node }) => node.image.uri}
        contentContainerStyle={{ paddingTop: 5, paddingBottom: bottom }}
        ListEmptyComponent={photos && <EmptyView icon="image-off-outline" text="Chưa có ảnh nào" />}
        renderItem={({ item, index }) => (
          <Touchable label={`Ảnh ${index + 1}`} onPress={() => choose(item)}>
            <Image source={item.node.image} style={{ width: side, height: side, margin: 2 }} />
          </Touchable>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  close: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 15 },
  title: { textAlign: 'center' },
});
