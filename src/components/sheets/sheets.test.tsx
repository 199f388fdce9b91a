import { fireEvent, render, screen } from '@testing-library/react-native';
import { act, createRef } from 'react';

import { ChoiceField } from '../inputs/ChoiceField';
import { LayerHost } from '../layers/LayerHost';
import { fixedList } from '../lists/fixedList';
import { Text } from '../Text';
import { ActionSheet } from './ActionSheet';
import { RSheetData } from './RSheetData';
import type { SheetHandle } from './useSheet';

it('closes before the chosen action runs', () => {
  const steps: string[] = [];
  render(
    <ActionSheet
      visible
      onClose={() => steps.push('closed')}
      actions={[{ text: 'Hoàn thành', onPress: () => steps.push('completed') }]}
    />,
  );
  fireEvent.press(screen.getByText('Hoàn thành'));
  expect(steps).toEqual(['closed', 'completed']);
});

it('opens and closes a list by its handle, and stays open when a row is chosen', () => {
  const sheet = createRef<SheetHandle>();
  const onChoose = jest.fn();
  render(
    <RSheetData
      ref2={sheet}
      title="Chọn tài xế"
      data={['Trần Văn Bình', 'Lê Thị Cúc']}
      renderItem={({ item }) => <Text onPress={() => onChoose(item)}>{item}</Text>}
    />,
  );
  expect(screen.queryByText('Chọn tài xế')).toBeNull();

  act(() => sheet.current?.open());
  fireEvent.press(screen.getByText('Lê Thị Cúc'));
  expect(onChoose).toHaveBeenCalledWith('Lê Thị Cúc');
  screen.getByText('Chọn tài xế');

  fireEvent.press(screen.getByTestId('beside-sheet', { includeHiddenElements: true }));
  expect(screen.queryByText('Chọn tài xế')).toBeNull();
});

it('stays open when its field is tapped twice', async () => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  const place = { nativeEvent: { pageX: 206, pageY: 126 } };
  const tapBeside = () =>
    fireEvent.press(screen.getByTestId('beside-sheet', { includeHiddenElements: true }), place);
  await render(
    <LayerHost>
      <ChoiceField
        title="Loại nghỉ phép"
        source={fixedList(['Phép năm'], String)}
        labelOf={String}
        value={null}
        onChange={() => {}}
      />
    </LayerHost>,
  );
  await fireEvent.press(screen.getByLabelText(/^Loại nghỉ phép/), place);
  await tapBeside();
  screen.getByText('Phép năm');

  clock.mockReturnValue(Date.now() + 500);
  await tapBeside();
  expect(screen.queryByText('Phép năm')).toBeNull();
  clock.mockRestore();
});

it('has a search that its cross empties', () => {
  const onChangeText = jest.fn();
  const sheet = createRef<SheetHandle>();
  render(
    <RSheetData
      ref2={sheet}
      title="Chọn tài xế"
      data={[]}
      renderItem={() => null}
      showSearch
      searchKey="Bình"
      onChangeText={onChangeText}
    />,
  );
  act(() => sheet.current?.open());
  fireEvent.press(screen.getByLabelText('Xoá tìm kiếm'));
  expect(onChangeText).toHaveBeenCalledWith('');
});
