/*
 * Opens the filter screen, presses its chips and buttons by their text, and compares every call of
 * `onFilter` with the expected list.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';
import type { ShiftFilterParams } from './ShiftStatusFilter';

withBackend();

/**
 * The literal types of `as const` let it pass as a status row, where a plain string might be too
 * wide for `value`.
 */
const completed = { id: 'StoreUserWorkingShiftStatus-3', value: 'Completed', label: 'Hoàn thành' } as const;

/**
 * Waits for a status label, so that the chips are there before a test presses one.
 */
async function open(filterData?: ShiftFilterParams['filterData']) {
  const onFilter = jest.fn();
  await openScreen('FilterCheckinWorkingShiftScreen', { filterData, onFilter });
  await screen.findByText('Vắng mặt');
  return onFilter;
}

const press = (text: string) => fireEvent.press(screen.getByText(text));

// The whole list of calls is compared, which also proves that tapping chips alone reports nothing.
test('hands back the status tapped last, or none for all', async () => {
  const onFilter = await open();
  press('Vắng mặt');
  press('Hoàn thành');
  press('Áp dụng bộ lọc');
  expect(onFilter.mock.calls).toEqual([[{ statusSelected: expect.objectContaining(completed) }, true]]);

  screen.unmount();
  const onFilterAll = await open({ statusSelected: completed });
  press('Tất cả');
  press('Áp dụng bộ lọc');
  expect(onFilterAll.mock.calls).toEqual([[{ statusSelected: null }, true]]);
});

// Clearing reports at once, without applying: null and false, in a single call.
test('starts with the last choice, and drops it when cleared', async () => {
  const onFilter = await open({ statusSelected: completed });
  expect(screen.getByRole('radio', { name: 'Hoàn thành' })).toBeChecked();
  press('Xoá hết');
  expect(onFilter.mock.calls).toEqual([[null, false]]);
});
