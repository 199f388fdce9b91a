import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { RouteContext } from '@/navigation/useRoute';
import { createAppStore } from '@/data/createAppStore';

import { withBackend } from '../../../../jest/withBackend';
import { ShiftFilterScreen } from '../calendar/ShiftFilterScreen';

withBackend();

const completed = { id: 'StoreUserWorkingShiftStatus-3', value: 'Completed', label: 'Hoàn thành' };

async function open(filterData?: object) {
  const onFilter = jest.fn();
  const route = { key: 'filter', routeName: 'Filter', params: { filterData, onFilter } };
  render(
    <Provider store={createAppStore()}>
      <RouteContext value={{ route, isOnTop: true }}>
        <ShiftFilterScreen />
      </RouteContext>
    </Provider>,
  );
  await screen.findByText('Vắng mặt');
  return onFilter;
}

const press = (text: string) => fireEvent.press(screen.getByText(text));

test('hands back the status tapped last, or none for all', async () => {
  const onFilter = await open();
  press('Vắng mặt');
  press('Hoàn thành');
  press('Áp dụng bộ lọc');
  expect(onFilter).toHaveBeenLastCalledWith({ statusSelected: expect.objectContaining(completed) }, true);
  press('Tất cả');
  press('Áp dụng bộ lọc');
  expect(onFilter).toHaveBeenLastCalledWith({ statusSelected: null }, true);
});

test('starts with the last choice, and drops it when cleared', async () => {
  const onFilter = await open({ statusSelected: completed });
  expect(screen.getByRole('radio', { name: 'Hoàn thành' })).toBeChecked();
  press('Xoá hết');
  expect(onFilter.mock.calls).toEqual([[null, false]]);
});
