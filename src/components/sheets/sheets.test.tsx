import { fireEvent, render, screen } from '@testing-library/react-native';
import { act, createRef } from 'react';

import { withFinger } from '../../../jest/withFinger';
import { ChoiceField } from '../inputs/ChoiceField';
import { LayerHost } from '../layers/LayerHost';
import { fixedList } from '../lists/fixedList';
import { Text } from '../Text';
import { ActionSheet } from './ActionSheet';
import { RSheetData } from './RSheetData';
import type { SheetHandle } from './useSheet';

const finger = withFinger();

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

it('stays open when its field is tapped twice', () => {
  const tapBeside = () => finger.tap(screen.getByTestId('beside-sheet', { includeHiddenElements: true }));
  render(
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
  finger.tap(screen.getByLabelText(/^Loại nghỉ phép/));
  tapBeside();
  screen.getByText('Phép năm');

  finger.wait(300);
  tapBeside();
  expect(screen.queryByText('Phép năm')).toBeNull();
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
