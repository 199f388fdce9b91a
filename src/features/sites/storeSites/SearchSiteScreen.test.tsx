import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { storage } from '@/platform/storage';

import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';

withBackend();

test('a full phone searches, and only remembers nothing', async () => {
  const returnDataFromSearchSite = jest.fn();
  await openScreen('SearchSiteScreen', { returnDataFromSearchSite });
  jest.spyOn(storage, 'set').mockImplementation(() => {
    throw new Error('No space left on device');
  });
  const field = screen.getByPlaceholderText('Nhập địa chỉ, khu vực');
  await act(async () => fireEvent.changeText(field, 'Ba Đình'));
  await act(async () => fireEvent(field, 'submitEditing', { nativeEvent: { text: 'Ba Đình' } }));
  await waitFor(() => expect(returnDataFromSearchSite).toHaveBeenCalledWith('Ba Đình'));
});
