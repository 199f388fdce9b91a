import { waitFor } from '@testing-library/react-native';

import { Button } from '@/components/buttons/Button';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedList } from '@/components/lists/usePagedList';
import { useSubmit } from '@/navigation/useSubmit';

import { openPage } from '../../jest/openScreen';
import { NoAnswerError } from './NoAnswerError';

function Page({ ask }: { ask: () => Promise<never> }) {
  const submit = useSubmit();
  return (
    <>
      <Button text="Gửi" onPress={() => void submit({ send: ask })} />
      <PagedList source={usePagedList({ loadPage: ask })} emptyText="" renderItem={() => null} />
    </>
  );
}

test('a fault of a list or a form, which reads like one of the network, is reported; one of the network is not', async () => {
  const consoleError = jest.spyOn(console, 'error').mockImplementation();
  const faults = [new TypeError('list'), new NoAnswerError(), new TypeError('form')];
  const ask = async () => Promise.reject<never>(faults.shift()!);
  const app = await openPage(<Page ask={ask} />);
  await waitFor(() => expect(consoleError).toHaveBeenLastCalledWith(new TypeError('list')));
  await app.see('Lỗi kết nối');
  await app.tap('Gửi');
  await app.tap('Đóng');
  await app.tap('Gửi');
  await app.see('Xảy ra lỗi không xác định');
  expect(consoleError.mock.calls).toEqual([[new TypeError('list')], [new TypeError('form')]]);
});
