/*
 * Describes the marking with points: what draws a criterion and a verdict, what is counted and
 * refused before saving, and which answers are sent.
 */
import type { RunQuestion } from '@/store/checklists/QaqcRunState';

import type { Marks } from '../CheckKind';
import { ScoredCriterion } from './ScoredCriterion';
import { ScoredVerdict } from './ScoredVerdict';
import { ScoreSummary } from './ScoreSummary';

/**
 * An undefined score and a 0 both count. Scores of 3 and 0 on two criteria that are on, and 0 on
 * one that is off, give 1.
 */
const unscoredIn = (criteria: readonly RunQuestion[]) =>
  criteria.filter(({ enable, pointChange }) => enable && !pointChange).length;

/** A criterion is worth so many points, or does not apply. */
export const scores: Marks = {
  Criterion: ScoredCriterion,
  Verdict: ScoredVerdict,
  sectionOf: (verdict) => verdict.storeQualityControlQuestion?.name || 'Tiêu chí chưa có tên',
  isShown: ({ status }) => !status || status === 'Đúng',
  save: {
    title: 'Xác nhận đánh giá',
    isSentByReturn: true,
    // Notes are counted for criteria that are off, too, unlike scores.
    countsOf: (criteria) => [
      { label: 'Chưa chấm điểm: ', count: unscoredIn(criteria) },
      { label: 'Chưa ghi chú: ', count: criteria.filter(({ note }) => !note).length },
    ],
    missingIn(criteria) {
      const count = unscoredIn(criteria);
      // Here null means that nothing holds up the saving.
      return count > 0 ? `Bạn còn ${count} chưa đánh giá vui lòng đánh giá đầy đủ !` : null;
    },
    Summary: ScoreSummary,
  },
  answersOf: (criteria) => ({
    questions: criteria.map(({ db_id, note, enable, pointChange = 0 }) => ({
      item_id: db_id,
      description: note,
      status: enable ? 'Yes' : 'Disabled',
      point: pointChange,
    })),
  }),
};
