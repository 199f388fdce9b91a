import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { isAlreadyShown } from '@/data/AlreadyShownError';
import type { GraphQuery } from '@/data/graphql/useGraphQuery';
import { Colors } from '@/config/theme/Colors';

import { LoadFailedRow } from '../lists/LoadFailedRow';
import { Spinner } from '../states/Spinner';
import { Text } from '../Text';

interface Props {
  title: string;
  /** The query that brings the section's options: its load and its failure show here. */
  query?: Pick<GraphQuery<unknown>, 'isLoading' | 'error' | 'reload'>;
  children: ReactNode;
}

/** One titled choice of a filter. */
export const FilterSection = ({ title, query, children }: Props) => (
  <View style={styles.section}>
    <Text face="medium" color={Colors.dark} accessibilityRole="header">
      {title}
    </Text>
    {query?.isLoading ? <Spinner style={styles.spinner} /> : children}
    {query?.error && !isAlreadyShown(query.error) ? <LoadFailedRow onRetry={query.reload} /> : null}
  </View>
);

const styles = StyleSheet.create({ section: { gap: 10 }, spinner: { alignSelf: 'flex-start', height: 40 } });
