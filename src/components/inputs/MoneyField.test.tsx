import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { MoneyField } from './MoneyField';

const onChangeValue = jest.fn();

function Form({ start }: { start: number | null }) {
  const [value, setValue] = useState(start);
  return (
    <MoneyField
      title="Số tiền"
      value={value}
      maxLength={11}
      onChangeValue={(next) => {
        onChangeValue(next);
        setValue(next);
      }}
    />
  );
}

const field = () => screen.getByLabelText('Số tiền');
/** The text with the caret in it: "1,2|34". */
function shown() {
  const { value, selection } = field().props;
  return `${value.slice(0, selection.start)}|${value.slice(selection.start)}`;
}

/** Tells of an edit as a phone does: the new text first, then where the caret stands in it. */
function tell(marked: string) {
  const caret = marked.indexOf('|');
  fireEvent.changeText(field(), marked.replace('|', ''));
  fireEvent(field(), 'selectionChange', { nativeEvent: { selection: { start: caret, end: caret } } });
}
function edit(change: (before: string, after: string) => string) {
  const { value, selection } = field().props;
  tell(change(value.slice(0, selection?.start), value.slice(selection?.end ?? value.length)));
}
const type = (digit: string) => edit((before, after) => `${before}${digit}|${after}`);
const backspace = () => edit((before, after) => `${before.slice(0, -1)}|${after}`);
const select = (start: number, end: number, text = field().props.value) =>
  fireEvent(field(), 'selectionChange', { nativeEvent: { text, selection: { start, end } } });
const putCaret = (at: number) => select(at, at);

test('digits are grouped as they come, and the caret stays behind the last one', () => {
  render(<Form start={null} />);
  const seen = [...'1234567'].map((digit) => {
    type(digit);
    return shown();
  });
  expect(seen).toEqual(['1|', '12|', '123|', '1,234|', '12,345|', '123,456|', '1,234,567|']);
  expect(onChangeValue).toHaveBeenLastCalledWith(1234567);
});

test.each<[string, number, number, () => void, string]>([
  ['a digit among its like', 1111, 1, () => type('1'), '11|,111'],
  ['a digit that makes a new group', 123456, 2, () => type('9'), '1,29|3,456'],
  ['a deleted digit', 1234567, 4, backspace, '12|4,567'],
  ['a deleted comma takes the digit before it along', 1234567, 2, backspace, '|234,567'],
])('the caret stays where %s was', (_, start, at, change, after) => {
  render(<Form start={start} />);
  putCaret(at);
  change();
  expect(shown()).toBe(after);
});

test('the first digit can be replaced', () => {
  render(<Form start={1000000} />);
  putCaret(1);
  backspace();
  type('2');
  expect(onChangeValue).toHaveBeenLastCalledWith(2000000);
  backspace();
  fireEvent(field(), 'blur');
  expect(field().props.value).toBe('0');
});

test.each([0, 1])('the first digit replaces a 0, with the caret at %s', (at) => {
  render(<Form start={0} />);
  putCaret(at);
  [...'5200500'].forEach(type);
  expect(shown()).toBe('5,200,500|');
});

test('takes digits alone, and refuses what is too long instead of cutting it', () => {
  render(<Form start={0} />);
  type('5');
  expect(shown()).toBe('5|');
  fireEvent.changeText(field(), '12.500.000 đ');
  expect(field().props.value).toBe('12,500,000');
  fireEvent.changeText(field(), '12,500,000,000');
  expect(field().props.value).toBe('12,500,000');
  fireEvent.changeText(field(), '');
  expect(onChangeValue).toHaveBeenLastCalledWith(null);
});

test.each([
  // Such a phone has not grouped the last digits yet.
  [123456, ['1,2345', '1,23457'], '123,457|'],
  [3910343, ['3,910,34', '3,910,3', '3,910,35'], '391,035|'],
])('of %s, digits are deleted and typed anew before anything is drawn', (start, texts, after) => {
  render(<Form start={start} />);
  act(() => texts.forEach((text) => fireEvent.changeText(field(), text)));
  expect(shown()).toBe(after);
});

test('digits typed behind a comma stay together on a phone that has not grouped them yet', () => {
  render(<Form start={4406} />);
  putCaret(2);
  ['4,5|406', '4,51|406'].forEach((marked) => act(() => tell(marked)));
  expect(shown()).toBe('451|,406');
});

describe.each([
  ['an Android phone', (pasted: string) => edit((before, after) => `${before}${pasted}|${after}`)],
  [
    'an iPhone, which tells of the caret first',
    (pasted: string) => {
      const { value, selection } = field().props;
      const text = `${value.slice(0, selection.start)}${pasted}${value.slice(selection.end)}`;
      const caret = selection.start + pasted.length;
      select(caret, caret, text);
      fireEvent.changeText(field(), text);
    },
  ],
])('pasted on %s', (_, paste) => {
  test.each<[string, string, string]>([
    ['5200500', '[5,200,500]', '5,200,500|'],
    ['250000.00', '[1,250,000]', '250,000|'],
    ['250000.00', '[250,000]', '250,000|'],
    ['1.000', '[1,250,000]', '1,000|'],
    ['1250125.000', '[200,500]', '1,250,125|'],
    ['300', '1,[250],000', '1,300|,000'],
  ])('%s takes the place of what is selected in %s', (pasted, marked, after) => {
    const [start, end] = [marked.indexOf('['), marked.indexOf(']') - 1];
    render(<Form start={Number(marked.replace(/\D/g, ''))} />);
    select(start, end);
    paste(pasted);
    expect(shown()).toBe(after);
  });
});

test.each(['1,500,000.00', '1.500.000,00 đ', '1500000.5', '1.500.000'])(
  'the decimals of a pasted "%s" do not join its đồng',
  (pasted) => {
    render(<Form start={null} />);
    fireEvent.changeText(field(), pasted);
    expect(field().props.value).toBe('1,500,000');
  },
);
