import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState, type ReactElement } from 'react';
import { Alert } from 'react-native';
import { legacy_createStore as createStore } from 'redux';

import { NoAnswerError } from '@/data/NoAnswerError';
import type { UploadFile } from '@/platform/UploadFile';

import { inStore } from '../../../jest/inStore';
import { areUploaded, type FormPhoto } from './FormPhoto';
import { PhotoStrip } from './PhotoStrip';
import { UploadedPhotoStrip } from './UploadedPhotoStrip';

const file = (name: string): UploadFile => ({ uri: `file:///${name}`, name, type: 'image/jpeg' });
const renderForm = (form: ReactElement) => render(form, inStore(createStore(() => ({}))));
const press = (label: string, nth = 0) =>
  act(async () => fireEvent.press(screen.getAllByLabelText(label)[nth]!));

it('puts new photos first, however many, and offers more while there are fewer than five', async () => {
  let photos: readonly UploadFile[] = [];
  const add = jest.fn<Promise<UploadFile[]>, []>();
  function Form() {
    const [held, setHeld] = useState<readonly UploadFile[]>(['1', '2', '3', '4'].map(file));
    photos = held;
    return <PhotoStrip photos={held} onChange={setHeld} add={add} />;
  }
  renderForm(<Form />);
  const names = () => photos.map(({ name }) => name).join('');

  add.mockResolvedValueOnce([]);
  await press('Thêm ảnh');
  expect(names()).toBe('1234');

  add.mockResolvedValueOnce(['a', 'b', 'c'].map(file));
  await press('Thêm ảnh');
  expect(names()).toBe('abc1234');
  expect(screen.queryByLabelText('Thêm ảnh')).toBeNull();

  for (const nth of [0, 0, 0]) await press('Xoá ảnh', nth);
  expect(names()).toBe('1234');
  expect(screen.getByLabelText('Thêm ảnh')).toBeTruthy();
});

it('keeps a photo that did not get through in its place until it does, and lets no form go without it', async () => {
  let photos: readonly FormPhoto[] = [];
  const alert = jest.spyOn(Alert, 'alert');
  const upload = jest.fn(async ({ name }: UploadFile) => `https://anh.vn/${name}`);
  upload.mockResolvedValueOnce('https://anh.vn/1').mockRejectedValueOnce(new NoAnswerError());
  function Form() {
    const [held, setHeld] = useState<readonly FormPhoto[]>([]);
    photos = held;
    return (
      <UploadedPhotoStrip
        photos={held}
        onChange={setHeld}
        upload={upload}
        add={async () => ['1', '2', '3'].map(file)}
      />
    );
  }
  renderForm(<Form />);

  await act(async () => fireEvent.press(screen.getByText('Bấm vào đây để đăng hình yêu cầu')));
  expect(photos).toEqual(['https://anh.vn/1', file('2'), 'https://anh.vn/3']);
  expect(areUploaded(photos)).toBe(false);
  expect(alert.mock.lastCall![1]).toMatch('1 ảnh chưa tải lên được');

  await press('Tải lại ảnh');
  expect(photos).toEqual(['https://anh.vn/1', 'https://anh.vn/2', 'https://anh.vn/3']);
  expect(areUploaded(photos)).toBe(true);
  expect(screen.queryByLabelText('Tải lại ảnh')).toBeNull();
});
