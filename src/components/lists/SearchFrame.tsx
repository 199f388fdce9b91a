import type { ComponentProps, ReactNode } from 'react';

import { Colors } from '@/config/theme/Colors';

import { BackButton } from '../frame/BackButton';
import { HeaderBar } from '../frame/HeaderBar';
import { Page } from '../frame/Page';
import { SearchField } from './SearchField';

interface Props extends ComponentProps<typeof SearchField> {
  /** What is found. */
  children: ReactNode;
}

/** A screen that is nothing but a search: its bar is the field, and the way out. */
export const SearchFrame = ({ children, ...field }: Props) => (
  <Page backgroundColor={Colors.white}>
    <HeaderBar body={<SearchField {...field} />} rightView={<BackButton materialIcon="close" size={30} />} />
    {children}
  </Page>
);
