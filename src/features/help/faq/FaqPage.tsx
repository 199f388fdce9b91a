import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { SearchBar } from '@/components/inputs/SearchBar';
import { Text } from '@/components/Text';
import { pageInset } from '@/config/theme/Shapes';

import { FaqCaption } from './FaqCaption';
import type { FaqItem } from './FaqItem';
import { FaqRow } from './FaqRow';
import { SupportCall } from './SupportCall';

interface Props {
  items: readonly FaqItem[];
  caption?: string;
  /** Given the text of the field once it is submitted or cleared. */
  onSearch: (text: string) => void;
  onPressItem: (item: FaqItem) => void;
  /** Leaves the screen, unless told otherwise. */
  onPressBack?: () => void;
}

/** Topics or questions to choose from, and a call for whoever finds none that fits. */
export function FaqPage({ items, caption, onSearch, onPressItem, onPressBack }: Props) {
  const [text, setText] = useState('');
  return (
    <BarFrame title="FAQ" onPress={onPressBack}>
      <View style={styles.search}>
        <SearchBar
          value={text}
          placeholder="Nhập nội dung"
          returnKeyType="search"
          onChangeText={setText}
          onClearText={() => {
            setText('');
            onSearch('');
          }}
          onSubmitEditing={onSearch}
        />
      </View>
      <ScrollBody contentContainerStyle={styles.list}>
        {caption ? <FaqCaption>{caption}</FaqCaption> : null}
        {items.length === 0 ? (
          <Text style={styles.nothing}>Không tìm thấy câu hỏi nào. Bạn thử gõ ít chữ hơn.</Text>
        ) : null}
        {items.map((item) => (
          <FaqRow key={item.name} text={item.name} onPress={() => onPressItem(item)} />
        ))}
        <SupportCall caption="BẠN KHÔNG TÌM THẤY CHỦ ĐỀ PHÙ HỢP?" />
      </ScrollBody>
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  search: { flexDirection: 'row', paddingHorizontal: pageInset, paddingVertical: 10 },
  list: { gap: 10, paddingTop: 6 },
  nothing: { paddingVertical: 20, textAlign: 'center' },
});
