import { ElevatedView } from '@/components/frame/ElevatedView';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { Corners, pageInset } from '@/config/theme/Shapes';
import { Touchable } from '@/components/Touchable';

interface Props {
  text: string;
  onPress: () => void;
}

/** Looks like a search field, and opens the screen that has one. */
export const SearchButton = ({ text, onPress }: Props) => (
  <Touchable label={text} onPress={onPress} style={{ marginHorizontal: pageInset, marginVertical: 10 }}>
    <ElevatedView
      elevation={5}
      style={{
        minHeight: 50,
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
        gap: 10,
        paddingHorizontal: 14,
        borderRadius: Corners.control,
      }}
    >
      <Text face="lightItalic" color={Colors.warm_grey} style={{ flexShrink: 1, paddingVertical: 6 }}>
        {text}
      </Text>
      <Icon materialIcon="magnify" size={25} color={Colors.step_grey} />
    </ElevatedView>
  </Touchable>
);
