/*
 * Turns the criteria texts into questions with ids and scores, and invents 30 finished checks for
 * each of the six kinds. The questions are made first, because the verdicts of the checks hold
 * references to those same objects. One nso check is then reopened, so that there is one still in
 * progress. The begin function shapes both these checks and the ones started later, and leaves
 * adding them to the array to its caller.
 */
import { createRandom } from '../../world/createRandom';
import { perWorld, type World } from '../../world/createWorld';
import type { Employee } from '../../world/employees';
import type { Store } from '../../world/stores';
import { criteria, type CheckKind } from './criteria';

/**
 * The point is the highest score that can be given. A category_id is unique only within one kind,
 * as each kind counts its categories from 1.
 */
export interface Question {
  id: string;
  db_id: number;
  code: string;
  name: string;
  category_id: number;
  storeQualityControlCategory: { name: string };
  point: number;
}

/**
 * A verdict without a point was not scored. The point given is measured against question.point.
 */
export interface Verdict {
  status: 'Yes' | 'No' | 'Disabled';
  description?: string;
  point?: number;
  question: Question;
}

/**
 * While end_time is null the check is open and its verdicts are empty; they are filled in when it
 * ends.
 */
export interface Check {
  id: string;
  db_id: number;
  kind: CheckKind;
  code: string;
  store: Store;
  user: Employee;
  start_time: string;
  end_time: string | null;
  description: string;
  verdicts: Verdict[];
}

const FINISHED_CHECKS = 30;
const highestScores = [5, 3, 8, 5];
const awkwardScores = [20, 3, 8, 1];
export const TIME = 'YYYY-MM-DD HH:mm:ss';

function createQuestions(world: World, kind: CheckKind): Question[] {
  // The db_id picks the score: 6 % 4 = 2 gives 8 from either list, while 4 % 4 = 0 gives 5, or 20
  // in an awkward world.
  const scores = world.isAwkward ? awkwardScores : highestScores;
  return Object.entries(criteria[kind]).flatMap(([category, names], index) =>
    (names as readonly string[]).map((name) => {
      // One identity serves both the id and the code, so question 12 is always TC12.
      const identity = world.newId('StoreQualityControlQuestion');
      return {
        ...identity,
        code: `TC${identity.db_id}`,
        name,
        category_id: index + 1,
        storeQualityControlCategory: { name: category },
        point: scores[identity.db_id % scores.length]!,
      };
    }),
  );
}

/** The criteria of every kind of check, and all checks so far, the latest first. */
export const checksOf = perWorld((world: World) => {
  const random = createRandom(14);
  const questions = Object.fromEntries(
    Object.keys(criteria).map((kind) => [kind, createQuestions(world, kind as CheckKind)]),
  ) as Record<CheckKind, Question[]>;

  function begin(kind: CheckKind, store: Store, user: Employee): Check {
    const identity = world.newId('StoreQualityControl');
    // Adding to 100,000 keeps the codes at six digits: db_id 42 gives QC100042.
    const code = `QC${100_000 + identity.db_id}`;
    const start_time = world.now().format(TIME);
    return {
      ...identity,
      kind,
      code,
      store,
      user,
      start_time,
      end_time: null,
      description: '',
      verdicts: [],
    };
  }

  // The array is grouped by kind, and the latest come first within each group. That is enough for
  // readers that filter by kind.
  const checks = (Object.keys(criteria) as CheckKind[]).flatMap((kind) =>
    Array.from({ length: FINISHED_CHECKS }, (_, index): Check => {
      // Index 0 ended yesterday, and each further one two days earlier, back to 59 days ago for
      // index 29.
      const end = world.now().subtract(index * 2 + 1, 'day');
      return {
        ...begin(kind, world.stores[index % 3 === 2 ? random.whole(1, 14) : 0]!, world.people.areaManager),
        start_time: end.subtract(40, 'minute').format(TIME),
        end_time: end.format(TIME),
        description: random.oneOf([
          'Cửa hàng sạch, nhân viên niềm nở.',
          'Cần dán lại bảng giá ở kệ số 3.',
          '',
        ]),
        verdicts: questions[kind].map((question): Verdict => {
          const status = random.oneOf(['Yes', 'Yes', 'Yes', 'Yes', 'No', 'Disabled'] as const);
          // Checks of new stores are scored, so a drawn No is stored as Yes with 1 point and a
          // remark. Whether it counts as met then depends on the points of the question.
          if (kind === 'nso') {
            if (status === 'Disabled') return { question, status, point: 0 };
            const point = status === 'No' ? 1 : random.whole(2, question.point);
            return { question, status: 'Yes', point, description: point === 1 ? 'Nhà thầu hẹn làm lại' : '' };
          }
          return { question, status, description: status === 'No' ? 'Đã nhắc cửa hàng làm lại' : '' };
        }),
      };
    }),
  );
  // The first nso check belongs to the first store. It passes to the last area manager in the list
  // and loses its end and verdicts, as an open check must have neither.
  const running = checks.find(({ kind }) => kind === 'nso')!;
  const colleague = world.employees.findLast(({ role }) => role === 'areaManager')!;
  Object.assign(running, { user: colleague, end_time: null, description: '', verdicts: [] });
  return { questions, checks, begin };
});
