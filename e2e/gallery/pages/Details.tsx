/*
 * Shows the components of a detail page: tabs, step indicators, chips, label and value lines,
 * ratings, sliders, a timeline, folding lists and rendered HTML. Three state values make some of
 * the controls live, while the rest are given constants. The texts mix short and long, filled and
 * empty, so that wrapping and missing values can be seen on one page.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Card } from '@/components/Card';
import { CollapsibleSection } from '@/components/details/CollapsibleSection';
import { DashedLine } from '@/components/details/DashedLine';
import { DetailText } from '@/components/details/DetailText';
import { ExpandableList } from '@/components/details/ExpandableList';
import { IconText } from '@/components/details/IconText';
import { SectionHeader } from '@/components/details/SectionHeader';
import { StatusChip } from '@/components/details/StatusChip';
import { StepIndicator } from '@/components/details/StepIndicator';
import { TimelineItem } from '@/components/details/TimelineItem';
import { TabBar } from '@/components/tabs/TabBar';
import { HtmlView } from '@/components/html/HtmlView';
import { Icon } from '@/components/icons/Icon';
import { Slider } from '@/components/inputs/Slider';
import { StarRating } from '@/components/inputs/StarRating';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';

/**
 * Covers headings, bold, italic, underline, a link, and a bullet list nested in a numbered one.
 * The image is embedded as a data URI, so it needs no network, and it carries its own width and
 * height attributes. Being a template literal, the string keeps its line breaks and indentation,
 * so HtmlView also receives white space between block elements.
 */
const html = `<h2>Nghỉ phép năm</h2><p>Gửi đơn <b>trước 3 ngày</b>, xem <a href="https://example.com">quy định</a>
  hoặc <i>hỏi quản lý</i>.</p><ol><li>Mở <u>Nghỉ phép</u></li><li>Chọn ngày<ul><li>Cả ngày</li><li>Nửa ngày</li></ul></li></ol>
  <img alt="Màu xanh" width="80" height="40" src="data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mMwytj7HwAEggJfSOdUagAAAABJRU5ErkJggg==">`;

/**
 * The ExpandableList below finds the heading and the rows through headerKey="title" and
 * memberKey="data", so renaming either property here means changing those strings too. The two
 * sections have two rows and one row.
 */
const sections = [
  { title: 'Trưng bày', data: ['Kệ sạch, đủ nhãn giá', 'Thuốc kê đơn để riêng'] },
  { title: 'Planogram', data: ['Kệ A1'] },
];

export function Details() {
  // Only the TabBar reads this; switching tabs changes the highlighted title and nothing else on
  // the page.
  const [tab, setTab] = useState(0);
  // Drives the second StarRating, which writes back through selectedStar. The first one gets a
  // constant 2.5 out of 3 and no callback, which gives the half star case.
  const [stars, setStars] = useState(4);
  // Shared by the plain slider and the one with track colours and its own thumb, so moving one
  // re-renders both with the new value. The disabled slider between them is handed a constant 1,
  // its minimum, and does not follow.
  const [score, setScore] = useState(3);
  // The two StepIndicators get the same current value but two and four steps, the second with a
  // much longer label, so uneven label widths can be compared. The same is done with DetailText,
  // which appears once with a long value and once with an empty string. Only the first Card has an
  // onPress, and its handler does nothing, so pressing it shows the press feedback alone. The
  // first CollapsibleSection relies on its default for startsOpen, while the second sets it to
  // false.
  return (
    <View style={{ paddingHorizontal: pageInset }}>
      <TabBar titles={['Bình luận (3)', 'Lịch sử']} value={tab} onChange={setTab} />
      <View style={{ height: 12 }} />
      <StepIndicator steps={['Thông tin', 'Chuyển giao']} current={1} />
      <StepIndicator
        steps={['Chọn cửa hàng', 'Nhập các khoản tiền đã thu', 'Chuyển giao', 'Xong']}
        current={1}
      />
      <Card onPress={() => undefined}>
        <StatusChip text="Hoàn thành" color={Colors.primaryKeyColor} />
        <Text face="demiBold" size={16}>
          Tủ lạnh không lạnh
        </Text>
        <DetailText label="Nội dung:" value="Nhiệt độ 12 °C từ sáng nay, đã chuyển thuốc sang tủ số 2" />
        <DetailText label="Ghi chú:" value="" />
        <IconText icon="progress-clock" text="08:00 - 17:00" />
        <IconText icon="place" text="215 Nguyễn Văn Cừ, phường 4, quận 5, thành phố Hồ Chí Minh - TV0123" />
      </Card>
      <Card>
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
          <StatusChip text="Mới" color={Colors.orange} />
          <StatusChip text="Đã huỷ" color={Colors.red} />
          <StatusChip text="Đã tiếp nhận" color={Colors.green} />
        </View>
        <DashedLine style={{ marginVertical: 8 }} />
        <View style={{ flexDirection: 'row', gap: 16 }}>
          <DashedLine
            style={{ flexDirection: 'column', height: 60 }}
            dashThickness={2}
            dashColor={Colors.dark}
          />
          <View>
            <StarRating rating={2.5} maxStars={3} />
            <StarRating rating={stars} selectedStar={setStars} starSize={30} />
          </View>
        </View>
        <Slider label="Điểm" value={score} minimumValue={1} maximumValue={5} onValueChange={setScore} />
        <Slider label="Điểm" disabled value={1} minimumValue={1} maximumValue={5} onValueChange={setScore} />
        <Slider
          label="Đánh giá"
          value={score}
          minimumValue={1}
          maximumValue={10}
          step={1}
          trackColors={['red', Colors.orange, '#8dc642']}
          thumb={<Icon materialIcon="emoticon-happy" size={32} color={Colors.orange} />}
          onValueChange={setScore}
        />
      </Card>
      <Card>
        <CollapsibleSection title="Lịch sử xử lý">
          <TimelineItem>
            <Text face="demiBold">Trần Văn Bình</Text>
            <Text>Đã tiếp nhận yêu cầu</Text>
            <Text color={Colors.warm_grey}>02-03-2026 09:30</Text>
          </TimelineItem>
          <TimelineItem isLast>
            <Text face="demiBold">Lê Thị Cúc</Text>
            <Text>Đã thay gas và vệ sinh dàn lạnh</Text>
            <Text color={Colors.warm_grey}>03-03-2026 14:05</Text>
          </TimelineItem>
        </CollapsibleSection>
        <CollapsibleSection title="Vật tư" startsOpen={false}>
          <Text>Gas R134a</Text>
        </CollapsibleSection>
      </Card>
      <Card>
        <ExpandableList
          dataSource={sections}
          headerKey="title"
          memberKey="data"
          openOptions={[0]}
          renderSectionHeaderX={(title, _, isOpen) => <SectionHeader title={title} isOpen={isOpen} />}
          renderRow={(row) => <Text style={{ paddingVertical: 8 }}>{row}</Text>}
        />
      </Card>
      <Card>
        <HtmlView html={html} />
      </Card>
    </View>
  );
}
