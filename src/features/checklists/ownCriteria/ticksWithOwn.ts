import { createElement } from 'react';

import type { RunQuestion } from '@/store/checklists/QaqcRunState';

import type { CriterionProps, Marks } from '../CheckKind';
import { TickedCriterion } from '../ticks/TickedCriterion';
import { tickOf, ticks } from '../ticks/ticks';
import { OwnCriterion } from './OwnCriterion';

/** The service knows none of the criteria that the inspector adds. */
const isOwn = ({ db_id }: RunQuestion) => db_id < 0;

/** Ticks for the service's criteria, and for some that the inspector adds. */
export const ticksWithOwn: Marks = {
  ...ticks,
  Criterion: (props: CriterionProps) =>
    createElement(isOwn(props.criterion) ? OwnCriterion : TickedCriterion, props),
  save: { ...ticks.save, isSentByReturn: true },
  answersOf: (criteria) => ({
    ...ticks.answersOf(criteria.filter((criterion) => !isOwn(criterion))),
    custom_questions: criteria
      .filter((criterion) => isOwn(criterion) && criterion.name.trim() !== '')
      .map((criterion) => ({
        question: criterion.name,
        description: criterion.note,
        status: tickOf(criterion),
      })),
  }),
};
