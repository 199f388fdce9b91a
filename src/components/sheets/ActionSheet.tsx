import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners } from '@/config/theme/Shapes';

import { LayerTitle } from '../layers/LayerTitle';
import { useOpeningFocus } from '../layers/useOpeningFocus';
import { Text } from '../Text';
import { Touchable, type TouchableProps } from '../Touchable';
import type { SheetLayerProps } from './SheetLayer';
import { SheetLayer } from './SheetLayer';

export interface SheetAction {
  text: string;
  onPress: () => void;
  color?: string;
}

interface ActionSheetProps extends Omit<SheetLayerProps, 'style' | 'children'> {
  title?: string;
  actions: readonly SheetAction[];
  cancelText?: string;
}

/** What can be done here, one line each. It closes before the chosen one runs. */
export const ActionSheet = ({ title, actions, cancelText = 'Hủy', ...layer }: ActionSheetProps) => (
  <SheetLayer {...layer} style={styles.sheet}>
    <View style={[styles.card, styles.actions]}>
      {title ? (
        <LayerTitle face="regular" size={FontSizes.small} color={Colors.warm_grey} style={styles.title}>
          {title}
        </LayerTitle>
      ) : null}
      <ScrollView keyboardShouldPersistTaps="handled" bounces={false}>
        {actions.map(({ text, onPress, color = Colors.blue }, index) => {
          const isStart = index === 0 && !title;
          const Row = isStart ? FirstRow : Touchable;
          return (
            <Fragment key={text}>
              {isStart ? null : <View style={styles.rule} />}
              <Row
                style={styles.row}
                onPress={() => {
                  layer.onClose();
                  onPress();
                }}
              >
                <Text size={FontSizes.larg} color={color} style={styles.text}>
                  {text}
                </Text>
              </Row>
            </Fragment>
          );
        })}
      </ScrollView>
    </View>
    <Touchable style={[styles.card, styles.row]} onPress={layer.onClose}>
      <Text face="bold" size={FontSizes.larg} color={Colors.red} style={styles.text}>
        {cancelText}
      </Text>
    </Touchable>
  </SheetLayer>
);

/** Takes the focus where there is no title. */
const FirstRow = (row: TouchableProps) => <Touchable ref={useOpeningFocus<View>()} {...row} />;

const styles = StyleSheet.create({
  sheet: { marginHorizontal: 10, marginBottom: 10, gap: 10 },
  card: { overflow: 'hidden', borderRadius: Corners.card, backgroundColor: Colors.white },
  actions: { flexShrink: 1 },
  title: { padding: 14, textAlign: 'center' },
  rule: { height: 1, backgroundColor: Colors.greyBorder },
  row: { minHeight: 56, paddingHorizontal: 16, paddingVertical: 10, justifyContent: 'center' },
  text: { textAlign: 'center' },
});
