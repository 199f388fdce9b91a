/*
 * Draws one product line as a set of fields and reports every edit to its owner, without any state
 * of its own. Edits go out as functions from the old line to the new one, together with the line's
 * key, and come back as a new `edited`. Which fields are wrong, which units are offered and how
 * status and reason depend on each other is decided by the functions of PrescriptionLine.
 */
import { StyleSheet, View } from 'react-native';

import { RemoveButton } from '@/components/buttons/RemoveButton';
import { Card } from '@/components/Card';
import { ChoiceChips } from '@/components/filters/ChoiceChips';
import { FieldCard } from '@/components/inputs/FieldCard';
import { FieldTitle } from '@/components/inputs/FieldTitle';
import { InputDropDown } from '@/components/inputs/InputDropDown';
import { InputTitle } from '@/components/inputs/InputTitle';
import { RadioField } from '@/components/inputs/RadioField';
import { Text } from '@/components/Text';
import {
  choicesOf,
  NOT_IN_RANGE,
  NOT_SOLD,
  REASON_PRODUCT,
  STATUS_PRODUCT_ORDER,
} from '@/config/prescriptionCodes';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import {
  errorsOf,
  unitsOf,
  withReason,
  withStatus,
  type LineErrors,
  type PrescriptionLine,
} from './PrescriptionLine';

export interface EditedLine {
  /**
   * Tells the owner which line is meant. It must stay with its line, whereas the position shifts:
   * when #1 is removed, #2 becomes #1.
   */
  key: number;
  line: PrescriptionLine;
  /** Says what is missing in it. */
  isChecked: boolean;
}

interface Props {
  /** Its place on the prescription, from 1. */
  position: number;
  edited: EditedLine;
  /** These get the line's key. They are the same for all lines: a letter in one of them draws no other anew. */
  onChange: (key: number, change: (line: PrescriptionLine) => PrescriptionLine) => void;
  /**
   * Only asks for a search. A product that is found shows up here through `edited`, like any other
   * change.
   */
  onSearch: (key: number) => void;
  onRemove: (key: number) => void;
}

/** One prescribed product, to fill in. */
export function PrescriptionLineCard({ position, edited, onChange, onSearch, onRemove }: Props) {
  const { key, line, isChecked } = edited;
  // Until the line is checked, no field shows an error. From then on the errors are worked out
  // anew at each render, so a message goes away as soon as its field is put right.
  const errors: LineErrors = isChecked ? errorsOf(line) : {};
  // Sends a function instead of a finished line, so that the owner can apply it to the line it
  // holds at that time and an edit made just before is not lost.
  const change = (to: (line: PrescriptionLine) => PrescriptionLine) => onChange(key, to);
  // Suits fields that stand alone, such as name, quantity and unit. Status and reason go through
  // withStatus and withReason instead: the reason's number and text must change together, and both
  // are cleared when the status becomes SOLD.
  const set = (part: Partial<PrescriptionLine>) => change((held) => ({ ...held, ...part }));
  // A product with a code belongs to the chain, so "not in range" can't be chosen for it. The
  // opposite order is covered by withProduct, which clears an earlier reason when a product is
  // found.
  const reasons = choicesOf(REASON_PRODUCT).map((reason) => ({
    ...reason,
    disabled: reason.value === NOT_IN_RANGE && line.sku !== '',
  }));

  // The reason is drawn under the same condition under which errorsOf can demand one, NOT_SOLD. If
  // the two conditions parted, a line could be refused without showing why.
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Text face="bold" size={FontSizes.medium} style={styles.position}>
          #{position}
        </Text>
        <RemoveButton color={Colors.red2} name={`sản phẩm ${position}`} onPress={() => onRemove(key)} />
      </View>
      <InputDropDown
        title="SKU"
        value={line.sku}
        placeholder="Tìm sản phẩm"
        materialIcon="magnify"
        error={errors.sku}
        onPress={() => onSearch(key)}
      />
      <InputTitle
        title="Tên"
        value={line.name}
        onChangeText={(name) => set({ name })}
        inputProps={{ placeholder: 'Tên thuốc' }}
        error={errors.name}
      />
      <InputTitle
        title="Số lượng"
        value={line.quantity}
        onChangeText={(quantity) => set({ quantity })}
        isQuantity
        inputProps={{ placeholder: 'Số lượng' }}
        error={errors.quantity}
      />
      <FieldCard error={errors.unit} containerStyle={styles.units}>
        <FieldTitle title="Đơn vị" />
        <ChoiceChips
          allText={null}
          options={unitsOf(line)}
          keyOf={({ unit }) => unit}
          labelOf={({ unit }) => unit ?? ''}
          value={line.productVariantSelect}
          onChange={(unit) => set({ productVariantSelect: unit })}
        />
      </FieldCard>
      <RadioField
        title="Tình trạng"
        choices={choicesOf(STATUS_PRODUCT_ORDER)}
        value={line.status}
        onChange={(status) => change((held) => withStatus(held, status))}
      />
      {line.status === NOT_SOLD ? (
        <RadioField
          title="Lí do"
          choices={reasons}
          value={line.reasonStatus}
          onChange={(reason) => change((held) => withReason(held, reason))}
          error={errors.reason}
        />
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 0, paddingBottom: 2, backgroundColor: Colors.f7f7f9 },
  head: { flexDirection: 'row', alignItems: 'center' },
  position: { flex: 1 },
  // The chips keep their own distance.
  units: { paddingBottom: 0 },
});
