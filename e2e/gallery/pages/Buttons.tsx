/*
 * Lays out the button components in captioned groups, with variants such as outlined, disabled and
 * coloured next to the plain form. The component holds no state and passes no press handlers, so
 * what shows depends on the props written here and on the defaults of each button.
 */
import { View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { ButtonIcon } from '@/components/buttons/ButtonIcon';
import { ButtonText } from '@/components/buttons/ButtonText';
import { ElevatedButton } from '@/components/buttons/ElevatedButton';
import { Fab } from '@/components/buttons/Fab';
import { FilterButton } from '@/components/buttons/FilterButton';
import { GradientIconButton } from '@/components/buttons/GradientIconButton';
import { IconButton } from '@/components/buttons/IconButton';
import { TextButton } from '@/components/buttons/TextButton';
import { GradientView } from '@/components/frame/GradientView';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';

import { Section } from '../Section';

/**
 * Without "as const", TypeScript would widen 'row', 'center' and 'wrap' to string, and the View
 * style prop would reject the object.
 */
const row = { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 8 } as const;

/**
 * The Fab stands outside any Section in a View of fixed height 90, which keeps room for it at the
 * end of the column whatever height the button itself reports. The captions name the components
 * beneath them, so a component added to a group belongs in its caption too.
 */
export const Buttons = () => (
  <View>
    <Section name="Button">
      <Button text="Gửi yêu cầu" />
      <Button text="Chụp ảnh" icon="camera" outlined />
      <Button text="Xoá khỏi danh sách" materialIcon="delete" color={Colors.red2} outlined />
      <Button text="Chưa nhập đủ" disabled />
    </Section>
    <Section name="TextButton, ButtonText, ElevatedButton">
      <TextButton text="Xác nhận" />
      <TextButton text="Xác nhận" visible={false} />
      <ButtonText text="Tìm cửa hàng" />
      <ElevatedButton text="Gửi đơn" />
      <ElevatedButton text="Gửi đơn" visable={false} />
    </Section>
    <Section name="IconButton, ButtonIcon, GradientIconButton, FilterButton">
      <View style={row}>
        <IconButton icon="calendar" />
        <IconButton materialIcon="pencil" color={Colors.blue} size={24} />
        <ButtonIcon icon="camera" />
        <GradientIconButton icon="yes" />
        <GradientIconButton icon="no" visible={false} />
        <FilterButton isOn />
      </View>
    </Section>
    <Section name="GradientView">
      <GradientView style={{ padding: 16, borderRadius: 8 }}>
        <Text color={Colors.white}>Đã lưu 12 sản phẩm</Text>
      </GradientView>
    </Section>
    <View style={{ height: 90 }}>
      <Fab icon="plus" />
    </View>
  </View>
);
