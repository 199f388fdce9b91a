import { Linking } from 'react-native';

import { dial } from './dial';

const canOpen = jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
const open = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('Unable to open URL'));

test('a number is dialled as it is, however it was written', async () => {
  expect(await dial('+84 (28) 3822.1234')).toBe(true);
  expect(canOpen).toHaveBeenCalledWith('tel:+842838221234');
  expect(open).toHaveBeenCalledWith('tel:+842838221234');
});
