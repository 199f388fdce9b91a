import { fireEvent, render, screen } from '@testing-library/react-native';

import { Text } from '../Text';
import { ExpandableList } from './ExpandableList';

it('opens and closes its sections, and leaves the first rows of a closed one', () => {
  render(
    <ExpandableList
      dataSource={[
        { title: 'Trưng bày', data: ['Kệ sạch', 'Đủ nhãn giá'] },
        { title: 'Planogram', data: ['Kệ A1', 'Kệ A2'] },
      ]}
      headerKey="title"
      memberKey="data"
      openOptions={[0, 7]}
      rowNumberCloseMode={1}
      renderSectionHeaderX={(title) => <Text>{title}</Text>}
      renderRow={(row) => <Text>{row}</Text>}
    />,
  );
  const rows = () => screen.queryAllByText(/^(Kệ|Đủ)/).map((row) => row.props.children);
  expect(rows()).toEqual(['Kệ sạch', 'Đủ nhãn giá', 'Kệ A1']);

  fireEvent.press(screen.getByText('Trưng bày'));
  fireEvent.press(screen.getByText('Planogram'));
  expect(rows()).toEqual(['Kệ sạch', 'Kệ A1', 'Kệ A2']);
});
