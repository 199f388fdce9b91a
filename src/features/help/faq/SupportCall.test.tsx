import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { PHONE_SUPPORT } from '@/config/settings';
import { systemAlert } from '@/platform/systemAlert';

import { SupportCall } from './SupportCall';

jest.mock('@/platform/systemAlert');

const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);

function call(canDial: boolean) {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(canDial);
  jest.replaceProperty(PHONE_SUPPORT, 'PHONE', '19001234');
  render(<SupportCall caption="" />);
  fireEvent.press(screen.getByText('Liên hệ bộ phận Hỗ trợ'));
}

it('hands the number of support to the dialler', async () => {
  call(true);
  await waitFor(() => expect(openURL).toHaveBeenCalledWith('tel:19001234'));
  expect(systemAlert).not.toHaveBeenCalled();
});

it('says so on a device that makes no calls', async () => {
  openURL.mockClear();
  call(false);
  await waitFor(() => expect(systemAlert).toHaveBeenCalledWith('Phone number is not available'));
  expect(openURL).not.toHaveBeenCalled();
});
