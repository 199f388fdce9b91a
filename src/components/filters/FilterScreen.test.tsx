import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { openPage } from '../../../jest/openScreen';
import { ChoiceChips } from './ChoiceChips';
import { FilterScreen } from './FilterScreen';
import { FilterSection } from './FilterSection';

const statuses = [
  { id: 1, label: 'Mới' },
  { id: 2, label: 'Hoàn thành' },
];

test('goes back, then hands over the choice last made; clearing only puts the choices back', async () => {
  const events: unknown[] = [];
  let app: Awaited<ReturnType<typeof openPage>>;
  function Filter() {
    // As the list gave it: another record with the same id.
    const [status, setStatus] = useState<(typeof statuses)[number] | null>({ id: 2, label: '' });
    return (
      <FilterScreen
        onClear={() => setStatus(null)}
        onApply={() => events.push(app.openRoutes().join(), status?.id ?? null)}
      >
        <FilterSection title="Trạng thái">
          <ChoiceChips
            options={statuses}
            labelOf={({ label }) => label}
            value={status}
            onChange={setStatus}
          />
        </FilterSection>
      </FilterScreen>
    );
  }
  app = await openPage(<Filter />);

  const isChosen = (name: string) => screen.getByRole('radio', { name }).props.accessibilityState.checked;
  expect(isChosen('Hoàn thành')).toBe(true);
  fireEvent.press(screen.getByText('Xoá hết'));
  expect(isChosen('Tất cả')).toBe(true);
  fireEvent.press(screen.getByText('Mới'));
  expect(events).toEqual([]);
  fireEvent.press(screen.getByText('Áp dụng bộ lọc'));
  expect(events).toEqual(['Home', 1]);
});
