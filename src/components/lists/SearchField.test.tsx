import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { SearchField } from './SearchField';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function openField(delay: number | null = 300, take = (text: string) => text) {
  const onSearch = jest.fn();
  let suggest!: (text: string) => void;
  function Screen() {
    const [search, setSearch] = useState('');
    suggest = setSearch;
    return (
      <SearchField
        value={search}
        delay={delay}
        onSearch={(text) => {
          onSearch(text);
          setSearch(take(text));
        }}
      />
    );
  }
  const { unmount } = render(<Screen />);
  const input = screen.getByPlaceholderText('Tìm kiếm');
  return {
    onSearch,
    unmount,
    input,
    suggest: (text: string) => act(() => suggest(text)),
    type: (text: string) => fireEvent.changeText(input, text),
    wait: (time: number) => act(() => jest.advanceTimersByTime(time)),
  };
}

test('searches once for what was typed without a pause', () => {
  const { type, wait, onSearch, input } = openField();
  type('tủ');
  wait(299);
  type('tủ lạnh');
  wait(299);
  expect(onSearch).not.toHaveBeenCalled();
  wait(1);
  expect(onSearch.mock.calls).toEqual([['tủ lạnh']]);
  expect(input.props.value).toBe('tủ lạnh');
});

test('the search key does not wait, and is not followed by a second search', () => {
  const { type, wait, onSearch, input } = openField();
  type('tủ');
  fireEvent(input, 'submitEditing');
  wait(1000);
  expect(onSearch.mock.calls).toEqual([['tủ']]);
});

test('what is searched for is what stands in the field, drawn or not', () => {
  const { type, onSearch, input } = openField(null);
  act(() => {
    for (const text of ['P00002', 'P00004']) {
      type(text);
      fireEvent(input, 'submitEditing', { nativeEvent: { text } });
    }
  });
  expect(onSearch.mock.calls).toEqual([['P00002'], ['P00004']]);
});

test.each([
  ['P0', 'P00', 'P000'],
  // Some lists don't search for blanks.
  [' ', ' P', ' P0'],
])('no key is lost that comes before the last search is drawn: "%s", "%s", "%s"', (...keys) => {
  const { type, wait, onSearch, input } = openField(0, (text) => text.trim() && text);
  type(keys[0]);
  act(() => {
    jest.advanceTimersByTime(0);
    keys.forEach(type);
  });
  expect(input.props.value).toBe(keys[2]);
  wait(0);
  expect(onSearch).toHaveBeenLastCalledWith(keys[2]);
  expect(input.props.value).toBe(keys[2]);
});

test('clearing takes effect at once and drops the search that waits', () => {
  const { type, wait, onSearch, input } = openField();
  type('tủ');
  wait(300);
  type('tủ lạnh');
  fireEvent.press(screen.getByLabelText('Xoá tìm kiếm'));
  wait(1000);
  expect(onSearch.mock.calls).toEqual([['tủ'], ['']]);
  expect(input.props.value).toBe('');
});

test('a closed screen searches for nothing', () => {
  const { type, wait, onSearch, unmount } = openField();
  type('tủ');
  unmount();
  wait(1000);
  expect(onSearch).not.toHaveBeenCalled();
});

test('a search that has to be asked for waits for the search key, however long the pause', () => {
  const { type, wait, onSearch, input } = openField(null);
  type('tủ lạnh');
  wait(60_000);
  expect(onSearch).not.toHaveBeenCalled();
  expect(input.props.value).toBe('tủ lạnh');
  fireEvent(input, 'submitEditing');
  fireEvent(input, 'submitEditing');
  expect(onSearch.mock.calls).toEqual([['tủ lạnh'], ['tủ lạnh']]);
});

test('a suggestion takes the place of what was typed, which is not searched for any more', () => {
  const { type, suggest, wait, onSearch, input } = openField();
  type('tủ');
  suggest('máy lạnh');
  wait(1000);
  expect(input.props.value).toBe('máy lạnh');
  expect(onSearch).not.toHaveBeenCalled();
});

test('a suggestion also takes the place of a blank that the list did not search for', () => {
  const { type, suggest, wait, input } = openField(300, (text) => text.trim());
  type(' ');
  wait(300);
  suggest('máy lạnh');
  expect(input.props.value).toBe('máy lạnh');
});
