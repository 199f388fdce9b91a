/*
 * Answers the queries and mutations for six kinds of store checks. The functions start, end and
 * list each take a kind and return the handler for it, and all of them work on the one checks
 * array from checksOf. A check is put into that array by start, filled in and closed in place by
 * end, and filtered out of it by list. The quantities and worded verdicts are worked out from the
 * stored verdicts whenever they are read.
 */
import { defineFeature, type Call } from '../../defineFeature';
import { pageFrom1, Refusal } from '../../replies';
import { checksOf, TIME, type Check, type Verdict } from './createChecks';
import type { CheckKind } from './criteria';

/**
 * The item_id is the db_id of a question of the same kind. The point matters for nso checks, where
 * end tests its range.
 */
interface Item {
  item_id: number;
  description?: string;
  status: Verdict['status'];
  point?: number;
}

/**
 * The store is sent again beside check_id so that end can refuse a check that belongs to another
 * store. Custom questions bring their own text, as they have no criterion to point to.
 */
interface Ending {
  store: number;
  check_id: number;
  questions?: Item[];
  description?: string;
  custom_questions?: { question: string; description?: string; status: Verdict['status'] }[];
}

interface Search {
  limit?: number;
  page?: number;
  id?: number;
  code?: string;
  store_id?: number[];
  end_time_not_null?: number;
}

/** The category of what inspectors added themselves. */
const OWN_CRITERIA = -1;

/** How the service words a verdict, and counts it. */
const recorded = {
  Yes: { status: 'Đúng', db_status: 1 },
  No: { status: 'Sai', db_status: 0 },
  Disabled: { status: 'Không áp dụng', db_status: 2 },
} satisfies Record<Verdict['status'], object>;

/** What the service calls the checks of a kind. Who may start them holds the permission "start…". */
const subjects: Record<CheckKind, string> = {
  store: 'StoreQualityControl',
  finance: 'FinanceQualityControl',
  asm: 'StoreASMQualityControl',
  asp: 'StoreASPQualityControl',
  nso: 'StoreNSOQualityControl',
  nsoTask: 'StoreNSOTaskQualityControl',
};

export default defineFeature((world) => {
  const { checks, questions, begin } = checksOf(world);

  /** A check that was left open at the store goes on; else a new one begins. */
  const start =
    (kind: CheckKind) =>
    ({ store: storeId }: { store: number }, { employee, permissions }: Call) => {
      const store = world.stores.find(({ db_id }) => db_id === storeId);
      if (!store) throw new Refusal('Không tìm thấy cửa hàng');
      // Stores are compared as objects, so the employee's list has to hold the very objects of
      // world.stores. Equal copies would be refused.
      if (!permissions.includes(`start${subjects[kind]}`) || !employee.stores.includes(store)) {
        throw new Refusal('Bạn không có quyền kiểm tra cửa hàng này');
      }
      // The kind, the store and the employee must all match. Starting twice therefore returns the
      // same check, while a colleague's open check at the same store is left alone.
      const open = checks.find(
        (check) => check.kind === kind && check.store === store && check.user === employee && !check.end_time,
      );
      if (open) return open;
      const check = begin(kind, store, employee);
      // New checks go to the front, which keeps the latest first in what list returns.
      checks.unshift(check);
      return check;
    };

  const end =
    (kind: CheckKind) =>
    (ending: Ending, { employee }: Call) => {
      const { store, check_id, questions: items = [], description = '', custom_questions = [] } = ending;
      // A check that another employee started is treated as not found, and gets the same refusal
      // as one that has already ended.
      const check = checks.find(({ db_id, user }) => db_id === check_id && user === employee);
      if (!check || check.end_time) throw new Refusal('Lượt kiểm tra này đã kết thúc');
      if (check.store.db_id !== store) throw new Refusal('Lượt kiểm tra này thuộc về cửa hàng khác');
      // All items are judged before the check is touched, so a refusal halfway leaves it open and
      // unchanged.
      const judged = items.map(({ item_id, ...verdict }) => {
        const question = questions[kind].find(({ db_id }) => db_id === item_id);
        if (!question) throw new Refusal('Tiêu chí không còn được sử dụng');
        // The default of 0 serves only the range test. The stored verdict keeps an undefined
        // point, which isMet reads as "not scored".
        const { status, point = 0 } = verdict;
        // A question worth 5 accepts 1 to 5 points, for Yes and No alike. A missing point counts
        // as 0 and is refused, unless the item is Disabled.
        if (kind === 'nso' && status !== 'Disabled' && (point < 1 || point > question.point)) {
          throw new Refusal(`Số điểm của "${question.name}" không hợp lệ`);
        }
        return { ...verdict, question };
      });
      // The inspector's own questions become full Question objects with fresh ids, so that later
      // code can treat all verdicts alike. Their category marks them, and they are worth 0 points.
      check.verdicts = [
        ...judged,
        ...custom_questions.map(({ question: name, ...verdict }) => ({
          ...verdict,
          question: {
            ...world.newId('StoreQualityControlQuestion'),
            code: '',
            name,
            category_id: OWN_CRITERIA,
            storeQualityControlCategory: { name: 'Bổ sung' },
            point: 0,
          },
        })),
      ];
      check.description = description;
      // This closes the check: start no longer finds it and begins a new one, and a second end is
      // refused.
      check.end_time = world.now().format(TIME);
      return check;
    };

  // Gives the same two racks for every check; only the store code in the file name varies.
  const racksOf = ({ store }: Check) =>
    ['Kệ thuốc không kê đơn', 'Kệ thực phẩm chức năng'].map((name, index) => ({
      db_id: index + 1,
      db_status: 1,
      file_name: `${name} - ${store.code}`,
      file: world.picture(name),
    }));

  /** Where criteria are scored, one is met from half of its points on. */
  const isMet = ({ status, point, question }: Verdict) =>
    status === 'Yes' && (point === undefined || 2 * point >= question.point);

  const list =
    (kind: CheckKind) =>
    (search: Search, { employee }: Call) => {
      const { id, page, limit, code = '', store_id = [], end_time_not_null } = search;
      // An employee without stores sees the checks of all stores. Filters that are left out let
      // everything pass, and end_time_not_null hides open checks only when it is truthy. The code
      // may be any part of the check's code, in upper or lower case.
      const found = checks.filter(
        (check) =>
          check.kind === kind &&
          (employee.stores.length === 0 || employee.stores.includes(check.store)) &&
          (id == null || check.db_id === id) &&
          (!end_time_not_null || check.end_time) &&
          check.code.toLowerCase().includes(code.toLowerCase()) &&
          (store_id.length === 0 || store_id.includes(check.store.db_id)),
      );
      return pageFrom1(found, page, limit);
    };

  return {
    permissions: {
      startStoreQualityControl: ['storeManager', 'areaManager'],
      startFinanceQualityControl: ['areaManager'],
      startStoreASMQualityControl: ['areaManager'],
      startStoreASPQualityControl: ['areaManager'],
      startStoreNSOTaskQualityControl: ['areaManager'],
    },
    query: {
      storeQualityControl: list('store'),
      financeQualityControl: list('finance'),
      storeASMQualityControl: list('asm'),
      storeASPQualityControl: list('asp'),
      storeNSOQualityControl: list('nso'),
      storeNSOTaskQualityControl: list('nsoTask'),
    },
    mutation: {
      startStoreQualityControl: start('store'),
      startFinanceQualityControl: start('finance'),
      startStoreASMQualityControl: start('asm'),
      startStoreASPQualityControl: start('asp'),
      startStoreNSOQualityControl: start('nso'),
      startStoreNSOTaskQualityControl: start('nsoTask'),
      endStoreQualityControl: end('store'),
      endFinanceQualityControl: end('finance'),
      endStoreASMQualityControl: end('asm'),
      endStoreASPQualityControl: end('asp'),
      endStoreNSOQualityControl: end('nso'),
      endStoreNSOTaskQualityControl: end('nsoTask'),
    },
    types: {
      StoreQualityControl: {
        // Counts disabled and custom items too, and is 0 while the check is open.
        item_quantity: ({ verdicts }: Check) => verdicts.length,
        disabled_item_quantity: ({ verdicts }: Check) =>
          verdicts.filter(({ status }) => status === 'Disabled').length,
        // With 5 points to gain, 3 count as met since 6 >= 5, but 2 do not since 4 < 5. A Yes
        // without points counts in full.
        correct_item_quantity: ({ verdicts }: Check) => verdicts.filter(isMet).length,
        // The complete list of criteria to be judged, whether or not the check has verdicts yet.
        storeQualityControlQuestions: ({ kind }: Check) => questions[kind],
        storeQualityControlRacks: racksOf,
        storeQualityControlCheckRacks: racksOf,
        // Here db_id is the position within the check, from 1, and not the id of the question. A
        // custom question is returned as plain text under question, a regular one as an object
        // under storeQualityControlQuestion.
        storeQualityControlCheckQuestions: ({ verdicts }: Check) =>
          verdicts.map(({ question, status, description, point }, index) => ({
            ...recorded[status],
            db_id: index + 1,
            description,
            check_point: point,
            ...(question.category_id === OWN_CRITERIA
              ? { question: question.name }
              : { storeQualityControlQuestion: question }),
          })),
      },
    },
  };
});
