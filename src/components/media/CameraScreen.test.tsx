import { screen } from '@testing-library/react-native';

import { shrinkPhoto } from '@/platform/shrinkPhoto';

import { openScreen } from '../../../jest/openScreen';
import { leaveAndReturn, takePicture } from '../../../jest/phone';

jest.mock('@/platform/shrinkPhoto', () => ({ shrinkPhoto: jest.fn() }));

const shot = { uri: 'file:///shot.jpg', width: 3000, height: 4000, base64: 'AAAA' };

async function open() {
  const onSelectImage = jest.fn();
  return { onSelectImage, ...(await openScreen('CashCamera', { onSelectImage })) };
}

beforeEach(() => takePicture.mockResolvedValue(shot));

it('goes back first, then hands over the picture made smaller', async () => {
  const small = { uri: 'file:///small.png', name: 'small.png', type: 'image/png' };
  jest.mocked(shrinkPhoto).mockResolvedValueOnce(small);
  const { onSelectImage, tap, openRoutes } = await open();
  onSelectImage.mockImplementation(() => expect(openRoutes()).toEqual(['Home']));
  await tap('Chụp ảnh');
  expect(screen.getByLabelText('Ảnh vừa chụp').props.source).toEqual({ uri: shot.uri });
  await tap('Dùng ảnh này');
  expect(onSelectImage).toHaveBeenCalledWith({ uri: 'file:///small.png', filename: 'small.png' });
});

it.each([
  ['is small enough', { ...shot, width: 499, height: 499 }],
  ['cannot be made smaller', shot],
])('hands over the picture as it was taken when it %s', async (_, taken) => {
  jest.mocked(shrinkPhoto).mockRejectedValue(new Error('no memory'));
  takePicture.mockResolvedValue(taken);
  const { onSelectImage, tap } = await open();
  await tap('Chụp ảnh');
  await tap('Dùng ảnh này');
  expect(onSelectImage).toHaveBeenCalledWith(taken);
});

it.each([
  ['CashCamera', 500],
  ['MyCamera', 700],
] as const)('%s makes its pictures fit %d pixels', async (camera, side) => {
  const { tap } = await openScreen(camera, { onSelectImage: () => {} });
  await tap('Chụp ảnh');
  await tap('Dùng ảnh này');
  expect(jest.mocked(shrinkPhoto).mock.lastCall![1]).toEqual({ width: side, height: side });
});

it('can take another picture after one that failed, and after one that was not liked', async () => {
  takePicture.mockRejectedValueOnce(new Error('busy'));
  const { tap, see, gone, goBack } = await open();
  await tap('Chụp ảnh');
  await tap('OK');
  await tap('Chụp ảnh');
  await see('Ảnh vừa chụp');
  await goBack();
  await gone('Ảnh vừa chụp');
  await tap('Chụp ảnh');
  expect(screen.getByLabelText('Ảnh vừa chụp')).toBeTruthy();
});

it('can take another picture after one that was lost because the phone was locked', async () => {
  takePicture.mockReturnValueOnce(new Promise(() => {}));
  const { tap, see } = await open();
  await tap('Chụp ảnh');
  await leaveAndReturn();
  await tap('Chụp ảnh');
  await see('Ảnh vừa chụp');
});
