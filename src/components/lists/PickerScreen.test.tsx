import { fireEvent, screen } from '@testing-library/react-native';

import { NoAnswerError } from '@/data/NoAnswerError';

import { openPage } from '../../../jest/openScreen';
import { fixedList } from './fixedList';
import { PickerScreen } from './PickerScreen';

const employees = [
  { db_id: 1, name: 'Trần Đức Anh' },
  { db_id: 2, name: 'Nguyễn Thị Hoa' },
  { db_id: 3, name: 'Lê Nguyên' },
];
type Employee = (typeof employees)[number];

const source = fixedList(employees);

/** What was handed over, each time after the routes that were open then. */
async function open(several: boolean, picked: Employee[] = [], changes: Partial<typeof source> = {}) {
  const events: unknown[] = [];
  const hand = (choice: unknown) => events.push(app.openRoutes().join(), choice);
  const app = await openPage(
    <PickerScreen
      title="Chọn nhân viên"
      source={{ ...source, ...changes }}
      labelOf={({ name }) => name}
      searchHint="Nhập tên"
      picked={picked}
      {...(several ? { onPickSeveral: hand } : { onPick: hand })}
    />,
  );
  return events;
}

const type = async (text: string) => {
  fireEvent.changeText(screen.getByPlaceholderText('Nhập tên'), text);
  fireEvent(screen.getByPlaceholderText('Nhập tên'), 'submitEditing');
};

test('goes back, then hands the choice over', async () => {
  const events = await open(false);
  fireEvent.press(screen.getByText('Nguyễn Thị Hoa'));
  expect(events).toEqual(['Home', employees[1]]);
});

test.each([
  ['nguyen', ['Nguyễn Thị Hoa', 'Lê Nguyên']],
  ['DUC', ['Trần Đức Anh']],
  ['.', []],
])('a search for "%s" finds names in any case and with any diacritics', async (text, names) => {
  await open(false);
  type(text);
  expect(employees.filter(({ name }) => screen.queryByText(name)).map(({ name }) => name)).toEqual(names);
});

test('hands over what was ticked, also when the search hides it', async () => {
  const events = await open(true, [employees[2]!]);
  fireEvent.press(screen.getByText('Trần Đức Anh'));
  type('hoa');
  fireEvent.press(screen.getByText('Nguyễn Thị Hoa'));
  fireEvent.press(screen.getByText('Nguyễn Thị Hoa'));
  fireEvent.press(screen.getByLabelText('Xong'));
  expect(events).toEqual(['Home', [employees[2], employees[0]]]);
});

const failed = {
  rows: [],
  isLoaded: false,
  isWhole: false,
  failure: { of: 'first', error: new NoAnswerError() },
} as const;

test('says that the list could not be loaded, also below what was chosen before', async () => {
  const events = await open(true, [employees[2]!], failed);
  expect(screen.getByText('Lê Nguyên')).toBeTruthy();
  expect(screen.getByText('Thử lại')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('Xong'));
  expect(events).toEqual([]);
  expect(screen.queryByText('Lê Nguyên')).toBeNull();
});

test('takes back what was chosen before, also without the list', async () => {
  const events = await open(true, [employees[2]!, employees[0]!], failed);
  fireEvent.press(screen.getByText('Lê Nguyên'));
  fireEvent.press(screen.getByLabelText('Xong'));
  expect(events).toEqual(['Home', [employees[0]]]);
});
