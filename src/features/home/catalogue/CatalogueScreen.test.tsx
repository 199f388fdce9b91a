import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { RouteContext } from '@/navigation/useRoute';
import { createAppStore } from '@/data/createAppStore';

import { withBackend } from '../../../../jest/withBackend';
import { HomeScreen } from '../HomeScreen';
import { CatalogueScreen } from './CatalogueScreen';

const current = withBackend();

test('the catalogue begins with the permissions that home knows, and asks for them again', async () => {
  const show = (isOpen: boolean) => (
    <Provider store={store}>
      <RouteContext value={{ route: { key: 'any', routeName: 'Home' }, isOnTop: true }}>
        {isOpen ? <CatalogueScreen /> : null}
        <HomeScreen />
      </RouteContext>
    </Provider>
  );
  const store = createAppStore();
  const { rerender } = render(show(false));
  await screen.findByText('POG');

  current.backend.fail('ListModuleScreenQuery', 'errors');
  rerender(show(true));
  expect(screen.getAllByText('POG')).toHaveLength(2);
  await screen.findByText('Thử lại');
  expect(screen.getAllByText('POG')).toHaveLength(2);
});
