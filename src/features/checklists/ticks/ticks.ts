/*
 * Describes the marking with ticks: what draws a criterion and a verdict, what is counted before
 * saving, and which answers are sent. The counts and the answers take their status from the same
 * function, so they agree.
 */
import type { CheckItem } from '@/store/checklists/FinishedCheck';
import type { RunQuestion } from '@/store/checklists/QaqcRunState';

import { sectionOfCriterion } from '../sectionOfCriterion';
import type { Marks } from '../CheckKind';
import { TickedCriterion } from './TickedCriterion';
import { TickedVerdict } from './TickedVerdict';

/**
 * Being off wins over a tick: enable false with check true is 'Disabled'. A criterion that is on
 * and was not ticked is 'No'.
 */
export const tickOf = ({ enable, check }: RunQuestion): CheckItem['status'] =>
  enable ? (check ? 'Yes' : 'No') : 'Disabled';

const has = (status: CheckItem['status']) => (criterion: RunQuestion) => tickOf(criterion) === status;

/** A criterion is met, or not, or does not apply. */
export const ticks: Marks = {
  Criterion: TickedCriterion,
  Verdict: TickedVerdict,
  sectionOf: (verdict) => sectionOfCriterion(verdict.storeQualityControlQuestion),
  save: {
    title: 'Ghi chú',
    // Of 10 criteria with 2 off and 3 not ticked, the counts are 2 and '3 / 8'.
    countsOf(criteria) {
      const disabled = criteria.filter(has('Disabled')).length;
      const failed = criteria.filter(has('No')).length;
      return [
        { label: 'Không chấm(off): ', count: disabled },
        { label: 'Không đạt: ', count: `${failed} / ${criteria.length - disabled}` },
      ];
    },
  },
  answersOf: (criteria) => ({
    questions: criteria.map((criterion) => ({
      item_id: criterion.db_id,
      description: criterion.note,
      status: tickOf(criterion),
    })),
  }),
};
