import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { markAsReadFaqMutation } from '@/__generated__/markAsReadFaqMutation.graphql';
import { useOverlay } from '@/navigation/useOverlay';
import { useRoute } from '@/navigation/useRoute';
import { ButtonText } from '@/components/buttons/ButtonText';
import { Card } from '@/components/Card';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { HtmlView } from '@/components/html/HtmlView';
import { ImageProgress } from '@/components/media/ImageProgress';
import { PhotoViewer } from '@/components/media/PhotoViewer';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Touchable } from '@/components/Touchable';
import { showAlert } from '@/components/utils/alerts';
import { hasRun } from '@/data/once/hasRun';
import { ServiceError } from '@/data/ServiceError';
import { sharedMutations } from '@/data/sharedMutations';

import { FaqVideo } from './FaqVideo';
import { SupportCall } from './SupportCall';

async function sendReceipt(receipt: markAsReadFaqMutation['variables']) {
  if (!hasRun(await sharedMutations.markAsReadFaqMutation(receipt))) throw new ServiceError();
}

export function FaqAnswerScreen() {
  const { name, detail = '', video, images = [], code } = useRoute<'FAQ_DETAIL_SCREEN'>().params.item;
  const [isViewing, setIsViewing] = useState(false);
  const { tellFailure } = useOverlay();

  async function markAsRead(faq_code: string) {
    try {
      await sendReceipt({ faq_code, content: detail, title: name });
      await showAlert('Thông báo', 'Đã ghi nhận');
    } catch (error) {
      tellFailure(error);
    }
  }

  return (
    <BarFrame title="FAQ">
      <ScrollBody showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <Card style={styles.answer}>
          <Text role="heading" face="bold" size={FontSizes.h20}>
            {name}
          </Text>
          <HtmlView html={detail} />
          {video?.url ? <FaqVideo url={video.url} /> : null}
          {images.map(({ url, des }, index) => (
            <Touchable key={index} label={des || 'Xem ảnh'} onPress={() => setIsViewing(true)}>
              <ImageProgress source={{ uri: url }} resizeMode="contain" style={styles.picture} />
              <Text style={styles.caption}>{des}</Text>
            </Touchable>
          ))}
        </Card>
        <SupportCall caption="BẠN KHÔNG TÌM THẤY CÂU TRẢ LỜI PHÙ HỢP?" />
        {code ? <ButtonText text="Đã đọc" onPress={() => void markAsRead(code)} /> : null}
      </ScrollBody>
      <PhotoViewer
        images={images.map(({ url }) => url)}
        page={isViewing ? 0 : null}
        onClose={() => setIsViewing(false)}
      />
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 36, gap: 16 },
  answer: { gap: 12, marginVertical: 0 },
  picture: { height: 400, backgroundColor: Colors.black },
  caption: { marginTop: 6, textAlign: 'center' },
});
