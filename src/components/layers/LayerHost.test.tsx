import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { ConfirmDialog } from '../dialogs/ConfirmDialog';
import { DialogContainer } from '../dialogs/DialogContainer';
import { ActionSheet } from '../sheets/ActionSheet';
import { Text } from '../Text';
import { LayerHost } from './LayerHost';

test('screen readers reach the top layer alone, and the screen again when it is gone', () => {
  function Screen() {
    const [open, setOpen] = useState<'sheet' | 'question' | null>('sheet');
    return (
      <>
        <Text>Danh sách yêu cầu</Text>
        <ActionSheet
          visible={open !== null}
          onClose={() => {}}
          actions={[{ text: 'Xoá', onPress: () => setOpen('question') }]}
        />
        <DialogContainer visible={open === 'question'} onBack={() => setOpen(null)}>
          <ConfirmDialog onBtnRightPress={() => setOpen(null)} />
        </DialogContainer>
      </>
    );
  }
  render(
    <LayerHost>
      <Screen />
    </LayerHost>,
  );
  const reached = () => ['Danh sách yêu cầu', 'Xoá', 'Đồng ý'].filter((text) => screen.queryByText(text));

  expect(reached()).toEqual(['Xoá']);
  fireEvent.press(screen.getByText('Xoá'));
  expect(reached()).toEqual(['Đồng ý']);
  fireEvent.press(screen.getByText('Đồng ý'));
  expect(reached()).toEqual(['Danh sách yêu cầu']);
});
