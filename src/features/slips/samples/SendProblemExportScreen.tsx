import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { NoteField } from '@/components/inputs/NoteField';
import { RadioChoices } from '@/components/inputs/RadioChoices';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners, pageInset } from '@/config/theme/Shapes';

const problems = ['Số lượng bị sai', 'Hàng hư hỏng (Ướt, Móp méo, Gãy, Vỡ)'];

/** The draft of a report on a delivery. It can be filled in, but no service takes it yet. */
export function SendProblemExportScreen() {
  const [problem, setProblem] = useState(problems[0]);
  const [isChoosing, setIsChoosing] = useState(false);
  const [reason, setReason] = useState('');
  return (
    <BarFrame title="Báo lỗi">
      <ScrollBody>
        <InputDropDown
          title="Loại vấn đề"
          placeholder="Nhấp chọn vấn đề"
          onPress={() => setIsChoosing(true)}
        />
        <NoteField title="Lý do" placeholder="Nội dung…" lines={4} value={reason} onChangeText={setReason} />
        <View style={styles.send}>
          <Text face="demiBold" size={FontSizes.medium} color={Colors.white}>
            Gửi ngay
          </Text>
        </View>
      </ScrollBody>
      <BottomSheet
        visible={isChoosing}
        title="Vấn đề"
        closesBeside={false}
        onClose={() => setIsChoosing(false)}
      >
        <View style={styles.problems}>
          <RadioChoices
            choices={problems.map((text) => ({ value: text, label: text }))}
            value={problem}
            onChange={setProblem}
          />
        </View>
      </BottomSheet>
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  send: {
    minHeight: 53,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.control,
    backgroundColor: Colors.gray_button,
  },
  problems: { padding: pageInset },
});
