import { act } from '@testing-library/react-native';

import { Button } from '@/components/buttons/Button';
import { actions } from '@/store/actions';

import { openPage } from '../../jest/openScreen';
import { useSubmit } from './useSubmit';

test('what ends after a sign-out says nothing to whoever is next', async () => {
  let end = () => {};
  const sending = new Promise<void>((resolve) => (end = resolve));
  function Form() {
    const submit = useSubmit();
    return <Button text="Gửi" onPress={() => void submit({ send: () => sending, notice: 'Đã gửi' })} />;
  }
  const app = await openPage(<Form />);
  await app.tap('Gửi');
  act(() => void app.store.dispatch(actions.removeUser()));
  await act(async () => end());
  expect(app.sees('Đã gửi')).toBe(false);
});

test('a form closes with the answer: no press of the back button comes in between', async () => {
  let end = () => {};
  const sending = new Promise<void>((resolve) => (end = resolve));
  const onSent = jest.fn();
  function Form() {
    const submit = useSubmit();
    return <Button text="Gửi" onPress={() => void submit({ send: () => sending, onSent })} />;
  }
  const app = await openPage(<Form />);
  await app.tap('Gửi');
  await act(async () => {
    end();
    // Nothing is drawn before this is over.
    for (let step = 0; step < 20; step++) await null;
    expect(onSent).toHaveBeenCalled();
  });
});
