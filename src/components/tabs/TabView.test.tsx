import { fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Dimensions, Text } from 'react-native';

import { TabView } from './TabView';

test('a tab is drawn when it is first shown, by a tap or a swipe, and then stays', () => {
  const drawn = jest.fn();
  const Page = ({ name }: { name: string }) => {
    useEffect(() => drawn(name), [name]);
    return <Text>{name}</Text>;
  };
  const titles = ['Một', 'Hai', 'Ba'];
  render(<TabView tabs={titles.map((title) => ({ title, content: <Page name={`Trang ${title}`} /> }))} />);
  expect(drawn.mock.calls).toEqual([['Trang Một']]);

  fireEvent.press(screen.getByText('Hai'));
  screen.getByText('Trang Hai');
  fireEvent.press(screen.getByText('Một'));
  fireEvent.press(screen.getByText('Hai'));
  expect(drawn.mock.calls).toEqual([['Trang Một'], ['Trang Hai']]);

  const { width } = Dimensions.get('window');
  fireEvent.scroll(screen.getByText('Trang Hai'), { nativeEvent: { contentOffset: { x: 1.6 * width } } });
  screen.getByText('Trang Ba');
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Ba');
});
