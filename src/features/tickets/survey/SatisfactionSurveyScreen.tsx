import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { NoteField } from '@/components/inputs/NoteField';
import { StarRating } from '@/components/inputs/StarRating';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

const criteria = [
  {
    title: 'Kiến thức chuyên môn',
    questions: [
      'Nhân viên trong Bộ phận/ Phòng ban đủ kiến thức chuyên môn để trả lời các câu hỏi của bạn',
      'test 1',
    ],
  },
  {
    title: 'Độ hài lòng chất lượng',
    questions: [
      'Khi Bộ phận/ Phòng ban hứa sẽ thực hiện điều gì đó vào khoảng thời gian xác định thì đảm bảo sẽ thực hiện đúng',
      'test 2',
    ],
  },
  { title: 'Thời gian', questions: ['Nhân viên Bộ phận/ Phòng ban phục vụ bạn nhanh chóng, đúng hạn'] },
];

/** How content a store is with the repairs. No service takes the answers yet, so there is nothing to send. */
export function SatisfactionSurveyScreen() {
  const [starCount, setStarCount] = useState(3.5);
  const [note, setNote] = useState('');
  return (
    <BarFrame
      title="Đánh giá bảo trì"
      rightView={
        <Text size={FontSizes.medium} color={Colors.white} style={styles.send}>
          Đánh giá
        </Text>
      }
    >
      <ScrollBody>
        {criteria.map(({ title, questions }) => (
          <Card key={title}>
            <Text role="heading" face="demiBold" size={FontSizes.medium}>
              {title}
            </Text>
            {questions.map((question) => (
              <View key={question} style={styles.question}>
                <Text>{question}</Text>
                <StarRating rating={starCount} starSize={20} selectedStar={setStarCount} />
              </View>
            ))}
          </Card>
        ))}
        <View style={styles.note}>
          <NoteField value={note} onChangeText={setNote} placeholder="Bạn hãy nhập nghi chú vào đây" />
        </View>
      </ScrollBody>
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  send: { paddingHorizontal: 12 },
  question: { gap: 4, paddingTop: 6 },
  note: { marginTop: 6 },
});
