import { fireEvent, screen } from '@testing-library/react-native';

import { openScreen } from '../../../../jest/openScreen';

const topic = {
  name: 'Chấm công',
  questions: [
    { name: 'Quên vào ca (hoặc kết thúc ca)' },
    { name: 'Không thấy nút', questions: [{ name: 'Lỗi GPS', questions: [{ name: 'Máy cũ' }] }] },
  ],
};

const search = (text: string) => {
  const field = screen.getByPlaceholderText('Nhập nội dung');
  fireEvent.changeText(field, text);
  fireEvent(field, 'submitEditing');
};

const shown = () =>
  ['Quên vào ca (hoặc kết thúc ca)', 'Không thấy nút', 'Lỗi GPS', 'Máy cũ'].filter((name) =>
    screen.queryByText(name),
  );
const questions = topic.questions.map(({ name }) => name);

let app: Awaited<ReturnType<typeof openScreen>>;
beforeEach(async () => {
  app = await openScreen('FAQ_LIST_SCREEN', { item: topic });
});

it.each([
  ['QUÊN VÀO', ['Quên vào ca (hoặc kết thúc ca)']],
  ['(', ['Quên vào ca (hoặc kết thúc ca)']],
  ['quen vao', ['Quên vào ca (hoặc kết thúc ca)']],
  ['máy cũ', ['Máy cũ']],
  ['.*', []],
  ['', questions],
])('finds "%s" in the names of questions, however deep, and ignores capitals and accents', (text, found) => {
  search(text);
  expect(shown()).toEqual(found);
});

it('shows further questions in place, and goes back to the topic at once', () => {
  fireEvent.press(screen.getByText('Không thấy nút'));
  fireEvent.press(screen.getByText('Lỗi GPS'));
  expect(shown()).toEqual(['Máy cũ']);

  fireEvent.press(screen.getByLabelText('Quay lại'));
  expect(shown()).toEqual(questions);

  fireEvent.press(screen.getByLabelText('Quay lại'));
  expect(app.openRoutes()).toEqual(['Home']);
});
