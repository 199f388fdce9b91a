/*
 * Lists the reasons why products were not sold, each with a checkbox and, once chosen, the grid of
 * product numbers. It holds no state: each tap makes new marks from the old ones and hands them to
 * `onChange`.
 */
import { Fragment } from 'react';

import { CheckBox } from '@/components/inputs/CheckBox';
import { FieldCard } from '@/components/inputs/FieldCard';
import { FieldTitle } from '@/components/inputs/FieldTitle';

import { isFree, productNumbers, toggleReason } from './productMarks';
import { ProductNumberGrid, type MarkProps } from './ProductNumberGrid';

interface Props extends MarkProps {
  reasons: readonly { value: number; label?: string | null }[];
}

/** Why the other products were not sold: each chosen reason has its numbers below it. */
export const FailReasonSection = ({ reasons, marks, onChange }: Props) => (
  <FieldCard>
    <FieldTitle title="Lý do thuốc không bán được" />
    {reasons.map(({ value, label }) => {
      // A reason is of use only while some number is unmarked or already carries it. If all ten
      // are marked as sold, `hasFree` is false for each reason, and even a chosen one shows
      // neither tick nor grid.
      const hasFree = productNumbers.some((item) => isFree(marks, item, value));
      const isChosen = hasFree && marks.reasons.includes(value);
      return (
        <Fragment key={value}>
          <CheckBox
            showsLabel
            label={label || 'Chưa có tên'}
            value={isChosen}
            visible={hasFree}
            onValueChange={() => onChange(toggleReason(marks, value))}
          />
          {isChosen ? <ProductNumberGrid marks={marks} onChange={onChange} value={value} /> : null}
        </Fragment>
      );
    })}
  </FieldCard>
);
